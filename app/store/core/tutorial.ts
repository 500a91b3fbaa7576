import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

export type TutorialSection = "coupon" | "favorite" | "pricedList" | "headerSwitch";

type TutorialSectionState = { step: number; toolTipVisible: boolean };

const start: TutorialSectionState = { step: 0, toolTipVisible: false };

const initialState: Record<TutorialSection, TutorialSectionState> = {
  coupon: start,
  favorite: start,
  pricedList: start,
  headerSwitch: start,
};

export const tutorialSlice = createSlice({
  name: "tutorial",
  initialState,
  reducers: {
    setStep(state, { payload }: PayloadAction<{ section: TutorialSection; step: number }>) {
      const tutorial = state[payload.section];
      if (tutorial) tutorial.step = payload.step;
    },
    setToolTipVisible(
      state,
      { payload }: PayloadAction<{ section: TutorialSection; visible: boolean }>,
    ) {
      const tutorial = state[payload.section];
      if (tutorial) tutorial.toolTipVisible = payload.visible;
    },
  },
});

export const { setStep, setToolTipVisible } = tutorialSlice.actions;
