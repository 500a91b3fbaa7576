import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = {
  url?: string;
  size: number;
  /** Tells screen readers what a press does. Without a label, they skip the picture. */
  labelTx?: TextKey;
  onPress: () => void;
  children?: ReactNode;
};

export function HeaderAvatar({ url, size, labelTx, onPress, children }: Props) {
  const [brokenUrl, setBrokenUrl] = useState<string>();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={labelTx && translate(labelTx)}
      aria-hidden={!labelTx}
      tabIndex={labelTx ? 0 : -1}
      hitSlop={spacing.extraSmall}
      onPress={onPress}
      style={styles.pad}
    >
      {url && url !== brokenUrl ? (
        <Image
          source={url}
          onError={() => setBrokenUrl(url)}
          style={{ width: size, height: size, borderRadius: size / 2 }}
        />
      ) : (
        <Icon icon="user" size={size} color={colors.palette.neutral100} />
      )}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pad: {
    padding: spacing.tiny,
    borderRadius: spacing.massive,
    backgroundColor: colors.palette.blue600,
  },
});
