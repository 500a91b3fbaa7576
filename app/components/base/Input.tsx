import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from "react";
import {
  Platform,
  TextInput,
  type TextInputProps,
  type TextInputSubmitEditingEvent,
} from "react-native";

type Props = TextInputProps & { ref?: Ref<TextInput | null> };

/**
 * React Native's `TextInput`, which loses the focus when it is removed. Otherwise, Android would hand
 * the open keyboard to the first field on the screen. Needed until React Native 0.88.
 */
export function Input({ ref, onSubmitEditing, ...others }: Props) {
  const input = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);
  useLayoutEffect(() => {
    // In browsers, a field that is only hidden would lose its `onBlur` event.
    const field = Platform.OS === "android" ? input.current : null;
    return () => field?.blur();
  }, []);

  const newestSubmit = useRef(onSubmitEditing);
  useLayoutEffect(() => {
    newestSubmit.current = onSubmitEditing;
  });

  /**
   * A busy phone delivers the return key together with the last letters. React renders those letters
   * in a microtask. Before that, `onSubmitEditing` would still use the text without them.
   */
  function submit(event: TextInputSubmitEditingEvent) {
    const isRendered = event.nativeEvent.text === others.value;
    // Without a delay, a second press finds the field that the first press has emptied.
    if (isRendered) return onSubmitEditing?.(event);
    event.persist();
    queueMicrotask(() => newestSubmit.current?.(event));
  }

  return <TextInput ref={input} onSubmitEditing={submit} {...others} />;
}
