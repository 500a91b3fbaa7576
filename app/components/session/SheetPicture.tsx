import { Image, type ImageSource } from "expo-image";
import { StyleSheet } from "react-native";
import { verticalScale } from "@/theme/scale";

/** Smaller on a low screen, so that the words stay in sight. */
const SIZE = Math.min(96, verticalScale(96));

export function SheetPicture({ source }: { source: ImageSource | number }) {
  return <Image source={source} style={styles.picture} />;
}

const styles = StyleSheet.create({ picture: { width: SIZE, height: SIZE, alignSelf: "center" } });
