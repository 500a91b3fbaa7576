import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { Weight } from "@/theme/textPresets";
import { typography } from "@/theme/typography";

const PRESETS = ["default", "bold", "heading", "subheading", "formLabel", "formHelper"] as const;
const SIZES = ["xxl", "xl", "lg", "md", "sm", "xs", "xxs"] as const;
const WEIGHTS = ["regular", "medium", "light", "italic", "bold"] as const;

const SAMPLE = "¡Aprovechá 25 % en ñoquis!";

export function Texts() {
  return (
    <>
      <Section title="Componente Text">
        {PRESETS.map((preset) => (
          <Sample key={preset} name={preset} preset={preset} />
        ))}
        {SIZES.map((size) => (
          <Sample key={size} name={size} size={size} />
        ))}
        {WEIGHTS.map((weight) => (
          <Sample key={weight} name={weight} weight={weight} />
        ))}
      </Section>
      <Section title="Estilos del tema">
        {Object.entries(typography.styles).map(([name, style]) => (
          <Sample key={name} name={name} style={style()} />
        ))}
      </Section>
      <Section title="Pesos">
        {Object.values(Weight).map((weight) => (
          <Sample
            key={weight}
            name={weight}
            style={typography.styles.bodyM(weight, colors.palette.blue100)}
          />
        ))}
      </Section>
    </>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text preset="subheading">{title}</Text>
      {children}
    </View>
  );
}

function Sample({ name, ...props }: TextProps & { name: string }) {
  return (
    <View>
      <Text size="xxs">{name}</Text>
      <Text {...props}>{SAMPLE}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: spacing.small } });
