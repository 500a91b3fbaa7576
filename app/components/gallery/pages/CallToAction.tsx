import { useState } from "react";
import { StyleSheet, TextInput, useWindowDimensions, View } from "react-native";
import { Text } from "@/components/base/Text";
import { BottomCTAScreenLayout } from "@/components/kit/BottomCTAScreenLayout";
import { CustomButton } from "@/components/kit/CustomButton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const ABOVE = 120;

export function CallToAction() {
  const { height } = useWindowDimensions();
  const [isRow, setRow] = useState(false);
  const [hasFields, setFields] = useState(false);

  return (
    <View style={[styles.screen, { height: height - ABOVE }]}>
      <BottomCTAScreenLayout
        goBack
        customBackAction={() => setFields(false)}
        keyboardAware={hasFields}
        padding={spacing.medium}
        ctaOrientation={isRow ? "horizontal" : "vertical"}
        cta={[
          <CustomButton
            key="place"
            title={isRow ? "Apilados" : "Lado a lado"}
            type="outlined"
            onPress={() => setRow(!isRow)}
            style={styles.wide}
          />,
          !hasFields && (
            <CustomButton
              key="fields"
              title="Con campos"
              onPress={() => setFields(true)}
              style={styles.wide}
            />
          ),
        ]}
      >
        <Text preset="subheading">¿Dónde querés recibir tu compra?</Text>
        {hasFields &&
          ["Calle", "Altura", "Piso", "Departamento", "Localidad", "Código postal"].map((name) => (
            <TextInput key={name} aria-label={name} placeholder={name} style={styles.field} />
          ))}
      </BottomCTAScreenLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { borderWidth: 1, borderColor: colors.separator },
  wide: { width: "100%" },
  field: {
    height: spacing.huge,
    marginTop: spacing.small,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: spacing.extraSmall,
    fontSize: 16,
  },
});
