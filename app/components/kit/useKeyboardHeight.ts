import { useEffect, useState } from "react";
import { keyboard } from "@/platform/keyboard";

export function useKeyboardHeight() {
  const [keyboardHeight, setHeight] = useState(0);
  useEffect(() => keyboard.onShow(setHeight), []);
  useEffect(() => keyboard.onHide(() => setHeight(0)), []);
  return { keyboardHeight, isKeyboardVisible: keyboardHeight > 0 };
}
