import { act, renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { beforeEach, expect, it } from "vitest";
import { useTutorial } from "@/components/nvl/tooltip/useTutorial";
import { testPage } from "@/platform/testPage";
import { setWelcomeDone } from "@/store/core/auth";
import { setStep, setToolTipVisible } from "@/store/core/tutorial";
import { store } from "@/store/store";

const STEPS = 5;

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

function openHeader() {
  return renderHook(() => useTutorial("headerSwitch", STEPS), { wrapper }).result;
}

/** Resets the state that the app loses when it is closed. */
function restart() {
  store.dispatch(setStep({ section: "headerSwitch", step: 0 }));
  store.dispatch(setToolTipVisible({ section: "headerSwitch", visible: false }));
}

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

beforeEach(() => {
  localStorage.clear();
  restart();
  store.dispatch(setWelcomeDone(true));
});

it("waits for the end of the welcome", async () => {
  store.dispatch(setWelcomeDone(false));
  const header = openHeader();
  await settle();
  expect(header.current.toolTipVisible).toBe(false);

  act(() => void store.dispatch(setWelcomeDone(true)));
  await waitFor(() => expect(header.current.toolTipVisible).toBe(true));
});

it("comes back after a restart in the middle, and never once it is finished", async () => {
  const header = openHeader();
  await waitFor(() => expect(header.current.toolTipVisible).toBe(true));
  act(() => header.current.handlePressNext());
  act(() => header.current.handlePressNext());
  expect(header.current.step).toBe(2);

  restart();
  const nextRun = openHeader();
  await waitFor(() => expect(nextRun.current.toolTipVisible).toBe(true));
  expect(nextRun.current.step).toBe(0);

  await act(() => nextRun.current.handlePressOmitir());
  expect(nextRun.current.toolTipVisible).toBe(false);
  act(() => testPage.appState("active"));
  restart();
  const lastRun = openHeader();
  await settle();
  expect(lastRun.current.toolTipVisible).toBe(false);
});

it.each([
  ["keeps the other walkthroughs of the map", '"{\\"pricedList\\":true}"', { pricedList: true }],
  ["takes an unreadable map for an empty one", '"{broken"', {}],
  ["takes a map that is none for an empty one", "[1]", {}],
])("%s", async (_, stored, kept) => {
  localStorage.setItem("TutorialScreens", stored);
  const header = openHeader();
  await waitFor(() => expect(header.current.toolTipVisible).toBe(true));
  await act(() => header.current.handlePressOmitir());

  const map = JSON.parse(JSON.parse(localStorage.getItem("TutorialScreens") ?? ""));
  expect(map).toEqual({ ...kept, headerSwitch: true });
});
