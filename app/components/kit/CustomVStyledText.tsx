import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { Text } from "@/components/base/Text";
import { splitTaggedText } from "@/components/kit/splitTaggedText";

export type StyledTag = {
  /** A plain word: its runs stand between "<word>" and "</word>". */
  tag: string;
  customStyle?: StyleProp<TextStyle>;
  /** Makes the runs pressable; receives the pressed run's text. */
  onPress?: (text: string) => void;
};

type Props = {
  text?: string;
  style?: StyleProp<TextStyle>;
  /** Of the "<custom>" runs, which are marked while there are no tags. */
  customStyle?: StyleProp<TextStyle>;
  customParagraph?: readonly StyledTag[];
};

/** One paragraph in which marked runs have a style, and perhaps a press action, of their own. */
export function CustomVStyledText({ text = "", style, customStyle, customParagraph = [] }: Props) {
  const tags: readonly StyledTag[] =
    customParagraph.length > 0 ? customParagraph : [{ tag: "custom", customStyle }];
  const runs = splitTaggedText(
    text,
    tags.map(({ tag }) => tag),
  );
  // A text within a text starts from the app's base style, not from its paragraph's.
  const { color, fontFamily, fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const plainStyle = { color, fontFamily, fontSize, lineHeight };
  return (
    <Text style={style}>
      {runs.map((run) => {
        const tag = tags.find(({ tag }) => tag === run.tag);
        if (!tag) return run.text;
        const { onPress, customStyle } = tag;
        return (
          <Text
            key={run.start}
            accessibilityRole={onPress && "link"}
            onPress={onPress && (() => onPress(run.text))}
            style={[plainStyle, customStyle]}
          >
            {run.text}
          </Text>
        );
      })}
    </Text>
  );
}
