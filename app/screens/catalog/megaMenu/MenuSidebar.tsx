import { useEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { Icon } from "@/components/base/Icon";
import { toIconName } from "@/components/base/iconRegistry";
import { Text } from "@/components/base/Text";
import type { MegaMenuEntry } from "@/services/catalog/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey50, grey600, red100 } = colors.palette;

const OFFERS = "Ofertas";

type Props = { menus: MegaMenuEntry[]; activeId?: string; onChoose: (id: string) => void };

export function MenuSidebar({ menus, activeId, onChoose }: Props) {
  const list = useRef<ScrollView>(null);
  const pressedId = useRef<string>(undefined);
  const active = menus.findIndex(({ id }) => id === activeId);

  // A menu that was chosen on another screen may lie outside the visible part of the list.
  function revealActive() {
    if (activeId === pressedId.current) return;
    list.current?.scrollTo({ y: Math.max(0, active - 2) * spacing.largest, animated: false });
  }
  useEffect(revealActive, [active, activeId]);

  return (
    <ScrollView
      ref={list}
      role="tablist"
      aria-label={translate("megaMenu.title")}
      onContentSizeChange={revealActive}
      showsVerticalScrollIndicator={false}
      style={styles.sidebar}
    >
      {menus.map(({ id, name, icon }, place) => {
        const isActive = place === active;
        const activeColor = name === OFFERS ? red100 : blue100;
        const color = isActive ? activeColor : grey600;
        return (
          <Pressable
            key={id}
            role="tab"
            aria-selected={isActive}
            onPress={() => {
              pressedId.current = id;
              onChoose(id);
            }}
            style={[
              styles.item,
              isActive && styles.active,
              (place === 0 || place === active + 1) && styles.roundTop,
              (place === menus.length - 1 || place === active - 1) && styles.roundBottom,
            ]}
          >
            <Icon icon={toIconName(icon)} size={spacing.large} color={color} />
            <Text text={name} style={[styles.name, isActive && styles.bold, { color }]} />
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sidebar: { flexGrow: 0, flexShrink: 0, width: horizontalScale(spacing.giantxl) },
  item: {
    minHeight: spacing.largest,
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.tiny,
    padding: spacing.tiny,
    backgroundColor: grey50,
  },
  active: { backgroundColor: colors.background },
  roundTop: { borderTopRightRadius: spacing.extraSmall },
  roundBottom: { borderBottomRightRadius: spacing.extraSmall },
  name: { ...typography.styles.bodyXs(), textAlign: "center" },
  bold: { fontFamily: typography.primary.bold },
});
