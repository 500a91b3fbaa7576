import { StyleSheet, View } from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import { splitTaggedText } from "@/components/kit/splitTaggedText";
import { type TextKey, type TextOptions, translate } from "@/texts/translate";

type Props = {
  tx?: TextKey;
  txOptions?: TextOptions;
  text?: string;
  style?: TextProps["style"];
  /** Style of the text between "<custom>" and "</custom>". */
  customStyle?: TextProps["style"];
  containerStyle?: TextProps["style"];
  numberOfLines?: number;
  fullWidth?: boolean;
};

export function StyledText({
  tx,
  txOptions,
  text = "",
  style,
  customStyle,
  containerStyle,
  numberOfLines,
  fullWidth = false,
}: Props) {
  const runs = splitTaggedText(tx ? translate(tx, txOptions) : text, ["custom"]);
  const paragraph = (
    <Text numberOfLines={numberOfLines} style={[fullWidth && styles.wide, containerStyle]}>
      {runs.map((run) => (
        <Text key={run.start} style={run.tag ? customStyle : style}>
          {run.text}
        </Text>
      ))}
    </Text>
  );
  return fullWidth ? <View style={styles.box}>{paragraph}</View> : paragraph;
}

const styles = StyleSheet.create({
  wide: { width: "100%" },
  box: { width: "100%", alignSelf: "stretch" },
});
