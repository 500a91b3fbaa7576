import { Fragment, type ReactElement } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import type { TextKey, TextOptions } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { palette } = colors;

const presets = {
  default: {
    view: { backgroundColor: palette.neutral100, borderColor: palette.neutral300 },
    text: undefined,
  },
  reversed: {
    view: { backgroundColor: palette.neutral800, borderColor: palette.neutral500 },
    text: { color: palette.neutral100 },
  },
};

const alignments = {
  top: "flex-start",
  center: "center",
  "space-between": "space-between",
  "force-footer-bottom": "space-between",
} as const;

type Slot = "heading" | "content" | "footer";

type Props = TouchableOpacityProps & {
  preset?: keyof typeof presets;
  verticalAlignment?: keyof typeof alignments;
  LeftComponent?: ReactElement;
  RightComponent?: ReactElement;
} & { [slot in Slot]?: string } & { [slot in Slot as `${slot}Tx`]?: TextKey } & {
  [slot in Slot as `${slot}TxOptions`]?: TextOptions;
} & { [slot in Slot as `${slot}Style`]?: StyleProp<TextStyle> } & {
  [slot in Slot as `${Capitalize<slot>}TextProps`]?: TextProps;
} & { [slot in Slot as `${Capitalize<slot>}Component`]?: ReactElement };

export function Card({
  preset = "default",
  verticalAlignment = "top",
  LeftComponent,
  RightComponent,
  heading,
  headingTx,
  headingTxOptions,
  headingStyle,
  HeadingTextProps,
  HeadingComponent,
  content,
  contentTx,
  contentTxOptions,
  contentStyle,
  ContentTextProps,
  ContentComponent,
  footer,
  footerTx,
  footerTxOptions,
  footerStyle,
  FooterTextProps,
  FooterComponent,
  style,
  ...others
}: Props) {
  const look = presets[preset] ?? presets.default;
  const hasHeading = !!(HeadingComponent || heading || headingTx);
  const hasContent = !!(ContentComponent || content || contentTx);
  const hasFooter = !!(FooterComponent || footer || footerTx);

  const Frame = others.onPress ? TouchableOpacity : View;
  const Upper = verticalAlignment === "force-footer-bottom" ? View : Fragment;
  return (
    <Frame
      accessibilityRole={others.onPress && "button"}
      {...(others.onPress && { activeOpacity: 0.8 })}
      {...others}
      style={[styles.card, look.view, style]}
    >
      {LeftComponent}
      <View
        style={[
          styles.texts,
          { justifyContent: alignments[verticalAlignment] },
          LeftComponent && styles.afterLeft,
          RightComponent && styles.beforeRight,
        ]}
      >
        <Upper>
          {HeadingComponent ??
            (hasHeading && (
              <CardText
                weight="bold"
                text={heading}
                tx={headingTx}
                txOptions={headingTxOptions}
                settings={HeadingTextProps}
                style={[look.text, (hasContent || hasFooter) && styles.gapBelow, headingStyle]}
              />
            ))}
          {ContentComponent ??
            (hasContent && (
              <CardText
                text={content}
                tx={contentTx}
                txOptions={contentTxOptions}
                settings={ContentTextProps}
                style={[
                  look.text,
                  hasHeading && styles.gapAbove,
                  hasFooter && styles.gapBelow,
                  contentStyle,
                ]}
              />
            ))}
        </Upper>
        {FooterComponent ??
          (hasFooter && (
            <CardText
              size="xs"
              text={footer}
              tx={footerTx}
              txOptions={footerTxOptions}
              settings={FooterTextProps}
              style={[look.text, (hasHeading || hasContent) && styles.gapAbove, footerStyle]}
            />
          ))}
      </View>
      {RightComponent}
    </Frame>
  );
}

function CardText({ settings, style, ...text }: TextProps & { settings?: TextProps }) {
  return <Text {...text} {...settings} style={[style, settings?.style]} />;
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    minHeight: 96,
    padding: spacing.extraSmall,
    borderRadius: spacing.medium,
    borderWidth: 1,
    shadowColor: palette.neutral800,
    shadowOffset: { width: 0, height: 12 },
    shadowOpacity: 0.08,
    shadowRadius: 12.81,
    elevation: 16,
  },
  texts: { flex: 1, alignSelf: "stretch" },
  afterLeft: { marginStart: spacing.medium },
  beforeRight: { marginEnd: spacing.medium },
  gapAbove: { marginTop: spacing.micro },
  gapBelow: { marginBottom: spacing.micro },
});
