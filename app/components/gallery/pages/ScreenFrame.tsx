import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/base/Button";
import { Header } from "@/components/base/Header";
import { ListItem } from "@/components/base/ListItem";
import { Screen, type ScreenProps } from "@/components/base/Screen";
import { Text } from "@/components/base/Text";

const LONG = "Un título tan largo que no entra entre las dos acciones del encabezado";

export function ScreenFrame() {
  const [rows, setRows] = useState(2);
  const press = () => {};
  return (
    <>
      <Text preset="subheading">Encabezados</Text>
      <Header title="Solo el título" safeAreaEdges={[]} />
      <Header
        titleTx="emailConfirmationScreen.header"
        leftIcon="caretLeft"
        leftLabel="Volver"
        onLeftPress={press}
        rightText="Listo"
        onRightPress={press}
      />
      <Header
        title={LONG}
        titleMode="flex"
        leftIcon="caretLeft"
        leftLabel="Volver"
        onLeftPress={press}
        rightIcon="more"
      />

      <Text preset="subheading">Renglones</Text>
      <View>
        <ListItem text="Con íconos" leftIcon="bell" rightIcon="caretRight" onPress={press} />
        <ListItem text={LONG} topSeparator bottomSeparator rightIcon="caretRight" />
        <ListItem
          text="Más alto"
          height={80}
          RightComponent={<Text text="12" style={{ alignSelf: "center" }} />}
          bottomSeparator
        />
      </View>

      <Text preset="subheading">Pantallas</Text>
      <Button text="Más renglones" onPress={() => setRows(rows + 2)} />
      <Frame preset="fixed" rows={rows} />
      <Frame preset="scroll" rows={rows} />
      <Frame preset="auto" rows={rows} />
    </>
  );
}

function Frame({ preset, rows }: { preset: ScreenProps["preset"]; rows: number }) {
  return (
    <View style={{ height: 200 }}>
      <Screen preset={preset} ScrollViewProps={{ testID: `screen-${preset}` }}>
        {Array.from({ length: rows }, (_, index) => (
          <ListItem key={String(index)} text={`${preset} ${index + 1}`} bottomSeparator />
        ))}
      </Screen>
    </View>
  );
}
