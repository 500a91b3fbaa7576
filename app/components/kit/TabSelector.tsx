import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Tab, type TabItem } from "@/components/kit/Tab";
import { TabTooltip } from "@/components/kit/TabTooltip";
import { useExplained } from "@/components/kit/useExplained";
import { colors } from "@/theme/colors";

type Props = {
  tabs: readonly TabItem[];
  /** Index of the tab that is chosen at first. Later changes have no effect. */
  activeTab?: number;
  onTabChange?: (index: number) => void;
  children?: ReactNode;
  activeTabColor?: string | null;
};

export function TabSelector({ tabs, activeTab = 0, onTabChange, children, activeTabColor }: Props) {
  const [chosen, setChosen] = useState(activeTab);
  const [explained, explain] = useExplained<number>();

  function press(index: number, isDisabled = false) {
    if (isDisabled) return explain(index);
    setChosen(index);
    onTabChange?.(index);
  }

  return (
    <View style={children ? styles.fill : undefined}>
      <View accessibilityRole="tablist" style={styles.row}>
        {tabs.map((tab, index) => (
          <View key={tab.key} style={styles.place}>
            <Tab
              tab={tab}
              isChosen={index === chosen}
              tint={activeTabColor ?? colors.palette.blue100}
              onPress={() => press(index, tab.disabled)}
            />
            {index === explained && tab.disabled && tab.tooltipText && (
              <View style={styles.tooltip}>
                <TabTooltip description={tab.tooltipText} />
              </View>
            )}
          </View>
        ))}
      </View>
      {children && <View style={[styles.fill, styles.content]}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1 },
  row: { flexDirection: "row", zIndex: 1 },
  place: { flex: 1 },
  tooltip: { position: "absolute", top: "100%", left: 0, right: 0 },
  content: { backgroundColor: colors.palette.neutral100 },
});
