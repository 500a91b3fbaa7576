import { useState } from "react";
import { View } from "react-native";
import { Text } from "@/components/base/Text";
import type { TabItem } from "@/components/kit/Tab";
import { TabSelector } from "@/components/kit/TabSelector";
import { TabTooltip } from "@/components/kit/TabTooltip";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const groups: TabItem[] = [
  { key: "supermercado", title: "Supermercado", icon: "marketplaceStore", count: 0 },
  { key: "hogar", title: "Hogar y Electro", icon: "electro", count: 128 },
];

const withDisabled: TabItem[] = [
  { key: "supermercado", title: "Supermercado", icon: "marketplaceStore" },
  {
    key: "hogar",
    title: "Hogar y Electro",
    icon: "electro",
    disabled: true,
    tooltipText: "Para comprar productos de Hogar y Electro elegí envío a domicilio.",
  },
];

const days = [..."LMMJVSD"].map((title, index) => ({ key: String(index), title }));

export function Tabs() {
  const [chosen, setChosen] = useState(0);
  return (
    <>
      <View style={{ marginHorizontal: -spacing.medium }}>
        <TabSelector tabs={groups} onTabChange={setChosen}>
          <Text text={`Contenido de ${groups[chosen]?.title}`} />
        </TabSelector>
      </View>
      <TabSelector tabs={withDisabled}>
        <Text text="La segunda pestaña no se puede elegir: al presionarla explica por qué." />
      </TabSelector>
      <TabSelector tabs={days} activeTab={3} activeTabColor={colors.palette.red100} />
      <TabSelector tabs={groups.map(({ key, title }) => ({ key, title }))} activeTab={-1} />
      <TabTooltip
        title="No disponible"
        description="Este método solo está disponible de 8 a 20h."
      />
    </>
  );
}
