import { StyleSheet } from "react-native";
import { CustomButton } from "@/components/kit/CustomButton";

type Props = { children: string; onPress: () => void };

export function TouchableText({ children, onPress }: Props) {
  return <CustomButton title={children} type="textOnly" onPress={onPress} style={styles.row} />;
}

const styles = StyleSheet.create({ row: { alignSelf: "stretch" } });
