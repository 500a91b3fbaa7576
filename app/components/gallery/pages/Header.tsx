import { useState } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Button } from "@/components/base/Button";
import { Text } from "@/components/base/Text";
import { NVLHeader } from "@/components/nvl/header/NVLHeader";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import type { NVLHeaderProps } from "@/components/nvl/header/types";
import { useAppDispatch } from "@/store/hooks";
import { setBtnSelectionSwitch, toggleModal } from "@/store/session/ecommerce";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const user = { nombre: "MARÍA", apellido: "gómez" };
const longName = { nombre: "maría   de los ángeles", apellido: "FERNÁNDEZ  ECHEVERRÍA" };
const LONG_TITLE = "Un título que no entra en un solo renglón de los teléfonos más angostos";
const PHONE_WITH_NOTCH = { top: 47, bottom: 34, left: 0, right: 0 };

const variants: Record<string, NVLHeaderProps> = {
  "Inicio con cliente": {
    user,
    rightIcon: "bell",
    countUnredNotifications: 3,
    hasEcommerceSwitch: true,
  },
  "Inicio con invitado": { hasEcommerceSwitch: true },
  "Nombre largo, sin avisos": { user: longName, rightIcon: "bell", hasEcommerceSwitch: true },
  Menú: { user, rightIcon: "bell" },
  "Menú con invitado": {},
  Título: { title: "Mis cupones", leftIcon: "caretLeft" },
  "Título largo": { title: LONG_TITLE, leftIcon: "back", rightIcon: "x" },
  "Fondo blanco": {
    title: "Escaneá un precio",
    leftIcon: "caretLeft",
    rightIcon: "x",
    secondary: true,
  },
  Perfil: { title: "Mi perfil", leftIcon: "caretLeft", profile: true, user: longName },
};

const lines = Array.from({ length: 12 }, (_, index) => `Renglón ${index + 1}`);
const screenStyle = { height: 400, overflow: "hidden", marginHorizontal: -spacing.medium } as const;
const subHeaderStyle = { marginTop: spacing.extraLarge, marginHorizontal: spacing.large };

export function Header() {
  const dispatch = useAppDispatch();
  const [hasNotch, setHasNotch] = useState(false);
  const [hasSubHeader, setHasSubHeader] = useState(false);
  const [lastPress, setLastPress] = useState("nada");
  const page = (
    <>
      {Object.entries(variants).map(([name, props]) => (
        <View key={name} role="region" aria-label={name} style={{ gap: spacing.tiny }}>
          <Text size="xxs" text={name} />
          <View style={{ marginHorizontal: -spacing.medium }}>
            <NVLHeader
              {...props}
              onLeftPress={() => setLastPress("izquierda")}
              onRightPress={() => setLastPress("derecha")}
              onPressProfile={() => setLastPress("perfil")}
              onPressBtnBranches={() => dispatch(setBtnSelectionSwitch("branches"))}
              onPressBtnEcommerce={() => dispatch(setBtnSelectionSwitch("ecommerce"))}
            />
          </View>
        </View>
      ))}
      {(["Inicio con cliente", "Título"] as const).map((name) => (
        <View key={name} role="region" aria-label={`Pantalla: ${name}`} style={screenStyle}>
          <NVLHeaderWrapper
            {...variants[name]}
            onPressBtnBranches={() => dispatch(setBtnSelectionSwitch("branches"))}
            onPressBtnEcommerce={() => dispatch(setBtnSelectionSwitch("ecommerce"))}
            subHeaderChildren={
              hasSubHeader && (
                <Text
                  text="Entrega en Av. Rivadavia 4500"
                  style={[
                    subHeaderStyle,
                    variants[name]?.hasEcommerceSwitch && { color: colors.palette.neutral100 },
                  ]}
                />
              )
            }
          >
            {lines.map((line) => (
              <Text key={line} text={line} style={{ padding: spacing.medium }} />
            ))}
          </NVLHeaderWrapper>
        </View>
      ))}
    </>
  );
  return (
    <>
      <Text size="xs">Última presión: {lastPress}</Text>
      <Button text="Con o sin muesca" onPress={() => setHasNotch(!hasNotch)} />
      <Button text="Con o sin banda" onPress={() => setHasSubHeader(!hasSubHeader)} />
      <Button text="Abrir o cerrar el panel de correos" onPress={() => dispatch(toggleModal())} />
      {hasNotch ? (
        <SafeAreaInsetsContext value={PHONE_WITH_NOTCH}>{page}</SafeAreaInsetsContext>
      ) : (
        page
      )}
    </>
  );
}
