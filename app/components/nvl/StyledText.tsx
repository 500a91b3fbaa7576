import { StyleSheet, View } from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import { type TextKey, type TextOptions, translate } from "@/texts/translate";

const MARKED_RUN = /(<custom>.*?<\/custom>)/;

type Props = {
  tx?: TextKey;
  txOptions?: TextOptions;
  text?: string;
  style?: TextProps["style"];
  /** For the runs between "<custom>" and "</custom>". */
  customStyle?: TextProps["style"];
  containerStyle?: TextProps["style"];
  numberOfLines?: number;
  fullWidth?: boolean;
};

/** One paragraph in two styles. */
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
  const parts = (tx ? translate(tx, txOptions) : text).split(MARKED_RUN);
  const paragraph = (
    <Text numberOfLines={numberOfLines} style={[fullWidth && styles.wide, containerStyle]}>
      {parts.map((part, index) => {
        const marked = MARKED_RUN.test(part);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text have no other name
          <Text key={index} style={marked ? customStyle : style}>
            {marked ? part.replace("<custom>", "").replace("</custom>", "") : part}
          </Text>
        );
      })}
    </Text>
  );
  return fullWidth ? <View style={styles.box}>{paragraph}</View> : paragraph;
}

const styles = StyleSheet.create({
  wide: { width: "100%" },
  box: { width: "100%", alignSelf: "stretch" },
});
