import { useState } from "react";
import { View } from "react-native";
import { AutoImage } from "@/components/base/AutoImage";
import { Button, type ButtonAccessoryProps } from "@/components/base/Button";
import { Card } from "@/components/base/Card";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const LONG =
  "Un texto largo que no entra en un solo renglón y que por eso tiene que seguir en el siguiente";

const photo = require("@/assets/app/icon.png");

export function Buttons() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <>
      <Text preset="subheading">Botones</Text>
      <Text size="xs">Presionados: {presses}</Text>
      <Button text="Común" onPress={press} />
      <Button preset="filled" text="Relleno" onPress={press} />
      <Button preset="reversed" text="Invertido" onPress={press} />
      <Button tx="common.goBack" disabled onPress={press} />
      <Button text={LONG} onPress={press} />
      <Button
        text="Con íconos"
        LeftAccessory={Bell}
        RightAccessory={Bell}
        pressedStyle={{ backgroundColor: colors.palette.blue100 }}
        pressedTextStyle={{ color: colors.palette.neutral100 }}
        onPress={press}
      />

      <Text preset="subheading">Tarjetas</Text>
      <Card heading="Solo el título" />
      <Card heading="Título" content={LONG} footer="Pie" onPress={press} />
      <Card
        preset="reversed"
        heading="Invertida"
        content="Con un ícono de cada lado"
        footer="Pie"
        LeftComponent={<Icon icon="bell" size={24} color={colors.palette.neutral100} />}
        RightComponent={<Icon icon="caretRight" size={24} color={colors.palette.neutral100} />}
      />
      {(["top", "center", "space-between", "force-footer-bottom"] as const).map((alignment) => (
        <Card
          key={alignment}
          verticalAlignment={alignment}
          heading={alignment}
          content="Contenido"
          footer="Pie"
          style={{ height: 140 }}
        />
      ))}

      <Text preset="subheading">Imágenes</Text>
      <View style={{ flexDirection: "row", gap: spacing.medium, alignItems: "flex-end" }}>
        <AutoImage source={photo} maxWidth={120} maxHeight={60} />
        <AutoImage source={photo} maxWidth={90} />
        <AutoImage source={{ uri: "/favicon.ico" }} maxHeight={40} />
      </View>
    </>
  );
}

function Bell({ style, pressableState }: ButtonAccessoryProps) {
  return (
    <Icon
      icon="bell"
      size={24}
      color={pressableState.pressed ? colors.palette.neutral100 : colors.text}
      containerStyle={[style, { marginHorizontal: spacing.extraSmall }]}
    />
  );
}
