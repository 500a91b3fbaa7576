import { type StyleProp, View, type ViewStyle } from "react-native";
import { colors } from "@/theme/colors";

export function Separator({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[{ height: 1, backgroundColor: colors.palette.grey150 }, style]} />;
}
