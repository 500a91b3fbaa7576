import { Alert } from "react-native";
import type { ShowAlert } from "@/platform/alert/types";

export const showAlert: ShowAlert = ({ title, text, cancel, accept, onAccept }) =>
  Alert.alert(title, text, [
    ...(cancel ? [{ text: cancel, style: "cancel" } as const] : []),
    { text: accept, onPress: onAccept },
  ]);
