import type { ReactNode } from "react";
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { AutoImage, type AutoImageProps } from "@/components/base/AutoImage";
import { type EmptyStatePreset, emptyStatePresets } from "@/components/base/emptyStatePresets";
import { Text, type TextProps } from "@/components/base/Text";
import { useSpoken } from "@/components/base/useSpoken";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { NVLButton, type NVLButtonProps } from "@/components/nvl/NVLButton";
import { type TextKey, type TextOptions, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Part = "heading" | "content" | "button" | "secondaryButton";

/**
 * For each part, `…Tx` (a text's key) wins over the text itself, and that text over the preset's.
 * An empty text hides the part.
 */
type Props = { [part in Part]?: string } & {
  [part in Part as `${part}Tx`]?: TextKey;
} & { [part in Part as `${part}TxOptions`]?: TextOptions } & {
  preset?: keyof typeof emptyStatePresets;
  imageSource?: AutoImageProps["source"];
  customContent?: ReactNode;
  /** For a tab or sheet that is drawn before the user opens it: screen readers say nothing yet. */
  isSilent?: boolean;
  buttonOnPress?: () => void;
  secondaryButtonOnPress?: () => void;
  /** Replaces the default placement instead of adding to it. */
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  headingStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  customContentStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  ImageProps?: Partial<AutoImageProps>;
  HeadingTextProps?: TextProps;
  ContentTextProps?: TextProps;
  ButtonProps?: NVLButtonProps;
};

export function EmptyState({ preset, ...props }: Props) {
  const given: EmptyStatePreset | undefined = preset && emptyStatePresets[preset];
  const textOf = (part: Part) => {
    const tx = props[`${part}Tx`];
    if (tx) return translate(tx, props[`${part}TxOptions`]);
    return props[part] ?? (given?.[part] && translate(given[part]));
  };
  const imageSource = props.imageSource ?? given?.imageSource;
  const heading = textOf("heading");
  const content = textOf("content");
  const button = textOf("button");
  const secondaryButton = textOf("secondaryButton");
  useSpoken(useIsInFront() && !props.isSilent && (heading || content));

  const { ImageProps, HeadingTextProps, ContentTextProps, ButtonProps } = props;
  const hasTop = !!(imageSource || heading || content);
  const buttonLook = {
    ...ButtonProps,
    textStyle: [props.buttonTextStyle, ButtonProps?.textStyle],
  };

  return (
    <View style={props.style ?? styles.placement}>
      {imageSource && (
        <AutoImage
          {...ImageProps}
          source={imageSource}
          customStyle={[
            styles.image,
            (heading || content || button) && styles.beforeText,
            props.imageStyle,
            ImageProps?.customStyle,
          ]}
        />
      )}
      {heading && (
        <Text
          preset="subheading"
          accessibilityRole="header"
          text={heading}
          {...HeadingTextProps}
          style={[
            styles.heading,
            !!imageSource && styles.headingAfterImage,
            (content || button) && styles.beforeText,
            props.headingStyle,
            HeadingTextProps?.style,
          ]}
        />
      )}
      {content && (
        <Text
          text={content}
          {...ContentTextProps}
          style={[
            styles.content,
            !!(imageSource || heading) && styles.contentAfterOthers,
            button && styles.beforeText,
            props.contentStyle,
            ContentTextProps?.style,
          ]}
        />
      )}
      {props.customContent && (
        <View
          style={[
            styles.customContent,
            hasTop && styles.customAfterOthers,
            button && styles.customBeforeButton,
            props.customContentStyle,
          ]}
        >
          {props.customContent}
        </View>
      )}
      {button && (
        <NVLButton
          text={button}
          onPress={props.buttonOnPress}
          {...buttonLook}
          style={[hasTop && styles.firstButton, props.buttonStyle, ButtonProps?.style]}
        />
      )}
      {secondaryButton && (
        <NVLButton
          text={secondaryButton}
          onPress={props.secondaryButtonOnPress}
          {...buttonLook}
          preset="reversed"
          style={[
            button ? styles.secondButton : hasTop && styles.firstButton,
            props.buttonStyle,
            ButtonProps?.style,
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  placement: { position: "absolute", width: "100%", marginTop: "50%", alignSelf: "center" },
  image: { alignSelf: "center" },
  beforeText: { marginBottom: spacing.micro },
  heading: {
    width: "75%",
    alignSelf: "center",
    textAlign: "center",
    paddingHorizontal: spacing.large,
    fontFamily: typography.primary.medium,
    fontSize: 24,
    fontWeight: "500",
    color: colors.palette.blue100,
  },
  headingAfterImage: { marginTop: spacing.extraLarge },
  content: {
    textAlign: "center",
    paddingHorizontal: spacing.large,
    fontFamily: typography.primary.medium,
    fontSize: 14,
    color: colors.palette.grey900,
  },
  contentAfterOthers: { marginTop: spacing.large },
  customContent: { width: "100%", alignItems: "center" },
  customAfterOthers: { marginTop: spacing.medium },
  customBeforeButton: { marginBottom: spacing.medium },
  firstButton: { marginTop: spacing.extraLarge },
  secondButton: { marginTop: spacing.small },
});
