import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { CameraRefused } from "@/components/branches/CameraRefused";
import { CodeCamera } from "@/components/branches/CodeCamera";
import { useCamera } from "@/components/branches/useCamera";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { NVLHeader } from "@/components/nvl/header/NVLHeader";
import { NVLButton } from "@/components/nvl/NVLButton";
import { Constants } from "@/config/constants/Constants";
import type { BranchesRoutes } from "@/routes/params/branches";
import { type ScanMode, useScanner } from "@/screens/branches/scan/useScanner";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { useBackAction } from "@/utils/useBackAction";

const MODES: Record<ScanMode, { title?: TextKey; label: TextKey; canType?: boolean }> = {
  identityCard: { title: "scannerScreen.headerDNI", label: "scannerScreen.labelCameraDNI" },
  pricedList: {
    title: "scannerScreen.headerPricedList",
    label: "scannerScreen.labelCamera",
    canType: true,
  },
  shopList: { label: "scannerScreen.labelCameraShopList" },
  price: { title: "scannerScreen.header", label: "scannerScreen.labelCamera", canType: true },
};

type Props = { route: { params?: BranchesRoutes["CameraScanner"] } };

export function CameraScanner({ route }: Props) {
  const { mode, backAction, onBackButton, searchByText, ...reads } = useScanner(route.params);
  const { title, label, canType } = MODES[mode];
  const { phoneBar } = useBottomBars();
  const camera = useCamera(Constants.CAMERA_SACANNER.MESSAGE_READ_CODE);
  const isFocused = useIsFocused();
  useBackAction(onBackButton);

  const ask = useEffectEvent(camera.requestCameraPermission);
  useEffect(() => {
    if (isFocused) ask();
  }, [isFocused]);

  return (
    <View style={[styles.screen, { paddingBottom: phoneBar }]}>
      <NVLHeader titleTx={title} leftIcon="back" onLeftPress={backAction} />
      {camera.isRefused && <CameraRefused onTypeCode={canType ? searchByText : undefined} />}
      {camera.cameraHasPermissions && (
        <CodeCamera
          labelTx={label}
          onReadCode={mode === "pricedList" ? reads.handleReadCodePricedList : reads.handleReadCode}
        >
          {canType && (
            <NVLButton preset="reversed" tx="scannerScreen.scannerOption" onPress={searchByText} />
          )}
        </CodeCamera>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
});
