import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

export type Department = string | string[] | { value: string; isClusterId?: boolean };

type DepartmentState = {
  /** What the product list shows while there is no search term. */
  selectedDepartment: string | string[];
  isClusterDepartment: boolean;
  /** Counts the choices, so that the list notices when the same department is chosen again. */
  choices: number;
};

const initialState: DepartmentState = {
  selectedDepartment: "",
  isClusterDepartment: false,
  choices: 0,
};

export const departmentSlice = createSlice({
  name: "department",
  initialState,
  reducers: {
    setDepartment(state, { payload }: PayloadAction<Department>) {
      const isPath = typeof payload === "string" || Array.isArray(payload);
      state.selectedDepartment = isPath ? payload : payload.value;
      state.isClusterDepartment = !isPath && Boolean(payload.isClusterId);
      state.choices += 1;
    },
    resetDepartment: ({ choices }) => ({ ...initialState, choices: choices + 1 }),
  },
});

export const { setDepartment, resetDepartment } = departmentSlice.actions;
