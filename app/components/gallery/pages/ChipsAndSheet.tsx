import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { type BottomSheetHandle, BottomSheetModal } from "@/components/nvl/BottomSheetModal";
import { Chip } from "@/components/nvl/Chip";
import { NVLButton } from "@/components/nvl/NVLButton";
import { TextWithUrls } from "@/components/nvl/TextWithUrls";
import { colors } from "@/theme/colors";

const presets = ["default", "small", "online", "surprise", "new", "lastUnits"] as const;
const longText = "Un texto largo para probar cómo se desplaza el contenido. ".repeat(30);

export function ChipsAndSheet() {
  const sheet = useRef<BottomSheetHandle>(null);
  const [closes, setCloses] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  return (
    <>
      {presets.map((preset) => (
        <Chip key={preset} preset={preset} text={preset} />
      ))}
      <Chip preset="online" text="Con ícono" LeftAccessory={Clock} />
      <Chip text="Se puede tocar" onPress={() => setCloses(0)} />
      <Text text={`Cierres: ${closes}`} />
      <NVLButton text="Abrir" onPress={() => sheet.current?.snapToIndex(0)} />
      <NVLButton text="Abrir del todo" onPress={() => sheet.current?.expand()} />
      <NVLButton
        text={isLoading ? "Terminar la carga" : "Cargar"}
        onPress={() => setIsLoading(!isLoading)}
      />
      <View pointerEvents="box-none" style={styles.screen}>
        <BottomSheetModal
          ref={sheet}
          snapPoints={[300, "75%"]}
          title="Correo de compra online"
          backButton
          closeButton
          isLoading={isLoading}
          onClose={() => setCloses((before) => before + 1)}
        >
          <TextWithUrls text={longText} />
        </BottomSheetModal>
      </View>
    </>
  );
}

function Clock() {
  return <Icon icon="clock" size={12} color={colors.palette.blue100} />;
}

const styles = StyleSheet.create({ screen: { ...StyleSheet.absoluteFill, height: 700 } });
