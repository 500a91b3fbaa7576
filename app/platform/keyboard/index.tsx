import { useEffect, useRef } from "react";
import { Keyboard, ScrollView, StyleSheet } from "react-native";
import {
  KeyboardAvoidingView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
  KeyboardAwareScrollView as PhoneScrollView,
} from "react-native-keyboard-controller";
import { phoneOS } from "@/platform/device";
import type {
  KeyboardAwareScrollViewComponent,
  KeyboardEvents,
  KeyboardRoomComponent,
} from "@/platform/keyboard/types";

/** Only iOS tells before the keyboard moves. */
const [SHOW, HIDE] =
  phoneOS === "ios"
    ? (["keyboardWillShow", "keyboardWillHide"] as const)
    : (["keyboardDidShow", "keyboardDidHide"] as const);

export const keyboard: KeyboardEvents = {
  onShow(listener) {
    const subscription = Keyboard.addListener(SHOW, (event) =>
      listener(event.endCoordinates.height),
    );
    return () => subscription.remove();
  },
  onHide(listener) {
    const subscription = Keyboard.addListener(HIDE, () => listener());
    return () => subscription.remove();
  },
};

const IosScrollView: KeyboardAwareScrollViewComponent = ({ extraHeight, ...others }) => {
  const view = useRef<KeyboardAwareScrollViewRef>(null);
  useEffect(() => keyboard.onHide(() => view.current?.scrollTo({ y: 0 })), []);
  return (
    <KeyboardProvider>
      <PhoneScrollView
        ref={view}
        bottomOffset={extraHeight}
        disableScrollOnKeyboardHide
        {...others}
      />
    </KeyboardProvider>
  );
};

const PlainScrollView: KeyboardAwareScrollViewComponent = ({ extraHeight: _, ...others }) => (
  <ScrollView {...others} />
);

export const KeyboardAwareScrollView = phoneOS === "ios" ? IosScrollView : PlainScrollView;

/** Drawn under the system bars, an Android app is no longer made smaller by the keyboard. */
const AndroidRoom: KeyboardRoomComponent = ({ children }) => (
  <KeyboardProvider>
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      {children}
    </KeyboardAvoidingView>
  </KeyboardProvider>
);

export const KeyboardRoom: KeyboardRoomComponent =
  phoneOS === "ios" ? ({ children }) => children : AndroidRoom;

const styles = StyleSheet.create({ fill: { flex: 1 } });
