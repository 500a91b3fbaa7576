import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { Badge } from "@/components/delivery/Badge";
import { LockableCard } from "@/components/delivery/LockableCard";
import type { DeliveryOptionId } from "@/services/delivery/types";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, darkGrey200, grey800 } = colors.palette;

export type OptionEntry = {
  id: DeliveryOptionId;
  title: string;
  description: string;
  icon: IconName;
  /** The address of the shop's own picture, which replaces `icon`. */
  imageSrc?: string;
  badge?: string;
  secondaryBadge?: { text: string; outlined: boolean };
  highlightBadge?: { text: string; color: string };
  disabled: boolean;
  tooltipText?: string;
};

type Props = {
  option: OptionEntry;
  selected?: boolean;
  onSelect: (id: DeliveryOptionId) => void;
  disabled?: boolean;
  onExplain?: () => void;
};

export function DeliveryOptionCard({
  option,
  selected = false,
  onSelect,
  disabled = option.disabled,
  onExplain,
}: Props) {
  const { imageSrc, badge, highlightBadge, secondaryBadge } = option;
  const [brokenSrc, setBrokenSrc] = useState<string>();
  return (
    <LockableCard
      disabled={disabled}
      onExplain={onExplain}
      onPress={() => onSelect(option.id)}
      selected={selected}
      tooltipText={option.tooltipText}
    >
      <View style={disabled && styles.dimmed}>
        {highlightBadge ? (
          <Badge style={{ backgroundColor: highlightBadge.color || blue100 }}>
            {highlightBadge.text}
          </Badge>
        ) : (
          badge && <Badge>{badge}</Badge>
        )}
        <View style={styles.row}>
          {imageSrc && imageSrc !== brokenSrc ? (
            <Image
              contentFit="contain"
              onError={() => setBrokenSrc(imageSrc)}
              source={imageSrc}
              style={styles.picture}
            />
          ) : (
            <Icon icon={option.icon} style={styles.picture} />
          )}
          <View style={styles.texts}>
            <Text style={typography.styles.BodyMBold("", darkGrey200)}>{option.title}</Text>
            <Text style={typography.styles.bodyS("", grey800)}>{option.description}</Text>
            {secondaryBadge && (
              <Badge
                variant={secondaryBadge.outlined ? "outline" : "default"}
                style={styles.secondary}
              >
                {secondaryBadge.text}
              </Badge>
            )}
          </View>
        </View>
      </View>
    </LockableCard>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.6 },
  row: { flexDirection: "row", alignItems: "center", gap: spacing.medium },
  picture: { width: spacing.massive, height: spacing.massive },
  texts: { flex: 1 },
  secondary: { marginTop: spacing.tiny },
});
