import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { colors } from "@/theme/colors";

const { lightBlue300, lightBlue400, neutral100 } = colors.palette;

export function WaveBackground() {
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.water]}>
      <Svg width="100%" height={64} viewBox="0 0 360 64" preserveAspectRatio="none">
        <Path d="M0 0H360V34C285 78 190 6 0 62Z" fill={lightBlue400} opacity={0.55} />
        <Path d="M0 0H360V22C270 64 165 -6 0 40Z" fill={neutral100} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ water: { backgroundColor: lightBlue300 } });
