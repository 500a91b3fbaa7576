import { ScrollView } from "react-native";
import type {
  KeyboardAwareScrollViewComponent,
  KeyboardEvents,
  KeyboardRoomComponent,
} from "@/platform/keyboard/types";

/** React Native for Web has no keyboard events. */
export const keyboard: KeyboardEvents = {
  onShow: () => () => {},
  onHide: () => () => {},
};

export const KeyboardAwareScrollView: KeyboardAwareScrollViewComponent = ({
  extraHeight: _,
  ...others
}) => <ScrollView {...others} />;

export const KeyboardRoom: KeyboardRoomComponent = ({ children }) => children;

export const WindowKeyboardRoom = KeyboardRoom;

export const AboveKeyboard = KeyboardRoom;
