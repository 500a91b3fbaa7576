import { Image, type ImageSource } from "expo-image";
import { StyleSheet } from "react-native";

export function SheetPicture({ source }: { source: ImageSource | number }) {
  return <Image source={source} style={styles.picture} />;
}

const styles = StyleSheet.create({ picture: { width: 96, height: 96, alignSelf: "center" } });
