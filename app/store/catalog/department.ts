import { createSlice } from "@reduxjs/toolkit";

const initialState = { selectedDepartment: "", isClusterDepartment: false };

export const departmentSlice = createSlice({
  name: "department",
  initialState,
  reducers: { resetDepartment: () => initialState },
});

export const { resetDepartment } = departmentSlice.actions;
