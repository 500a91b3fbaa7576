import { useState } from "react";
import { View } from "react-native";
import { Text } from "@/components/base/Text";
import { CustomButton } from "@/components/kit/CustomButton";
import { GoBackButton } from "@/components/kit/GoBackButton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const types = ["primary", "outlined", "textOnly", "text"] as const;
const picture = require("@/assets/app/icon.png");

export function VButtons() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <>
      <Text text={`Toques: ${presses}`} />
      {types.map((type) => (
        <CustomButton key={type} type={type} title={type} onPress={press} />
      ))}
      {types.map((type) => (
        <CustomButton key={type} type={type} title={`${type} inactivo`} disabled onPress={press} />
      ))}
      <CustomButton leftIcon={picture} title="Con imagen" onPress={press} />
      <CustomButton
        leftIcon={picture}
        title="Un texto muy largo que no entra en un solo renglón del botón"
        type="outlined"
        onPress={press}
      />
      <GoBackButton onBackPress={press} />
      <View style={{ padding: spacing.medium, backgroundColor: colors.palette.blue500 }}>
        <GoBackButton onBackPress={press} variant="white" />
      </View>
    </>
  );
}
