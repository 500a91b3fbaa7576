import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CameraRefused } from "@/components/branches/CameraRefused";
import { CodeCamera } from "@/components/branches/CodeCamera";
import { useCamera } from "@/components/branches/useCamera";
import { NVLHeader } from "@/components/nvl/header/NVLHeader";
import { Constants } from "@/config/constants/Constants";
import type { AppNavigation } from "@/routes/params";
import { HeldSurprisesSheet, TITLE_BLOCK } from "@/screens/coupons/surprise/HeldSurprisesSheet";
import { SurpriseGuide } from "@/screens/coupons/surprise/SurpriseGuide";
import { useScannerSurprise } from "@/screens/coupons/surprise/useScannerSurprise";
import { useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { load, save } from "@/utils/storage";
import { useBackAction } from "@/utils/useBackAction";

export function SurpiseCameraScanner({ navigation }: { navigation: AppNavigation }) {
  const { handleReadCode, backAction, handleCoupon, filteredSurpriseCoupons } =
    useScannerSurprise(navigation);
  const { stepperStatus, setStepper } = useStepperSurprise();
  const isScanning = useAppSelector((state) => state.myCoupons.isScanning);
  const camera = useCamera(Constants.CAMERA_SACANNER.MESSAGE_READ_CODE);
  const isCameraAnswered = camera.cameraHasPermissions || camera.isRefused;

  const askForCamera = useEffectEvent(camera.requestCameraPermission);
  useEffect(() => {
    askForCamera();
  }, []);

  useBackAction(backAction);

  if (stepperStatus === undefined) return null;
  if (!stepperStatus) return <SurpriseGuide onBack={backAction} onDone={setStepper} />;
  return (
    <View style={styles.screen}>
      <NVLHeader titleTx="surpriseCoupon.scannerHeader" leftIcon="back" onLeftPress={backAction} />
      {camera.cameraHasPermissions && (
        <CodeCamera
          isSquare
          labelTx="surpriseCoupon.scannerDescription"
          onReadCode={handleReadCode}
          isBusy={isScanning}
        />
      )}
      {camera.isRefused && (
        <View style={styles.refused}>
          <CameraRefused />
        </View>
      )}
      {isCameraAnswered && filteredSurpriseCoupons.length > 0 && (
        <HeldSurprisesSheet
          key={String(camera.isRefused)}
          coupons={filteredSurpriseCoupons}
          onPressCoupon={handleCoupon}
          startsLow={camera.isRefused}
        />
      )}
    </View>
  );
}

function useStepperSurprise() {
  const [stepperStatus, setStepperStatus] = useState<boolean>();
  useEffect(() => {
    load(Constants.ASYNC_STORAGE.SURPRISE_STEPPER).then((seen) => setStepperStatus(seen === true));
  }, []);

  function setStepper() {
    setStepperStatus(true);
    save(Constants.ASYNC_STORAGE.SURPRISE_STEPPER, true);
  }
  return { stepperStatus, setStepper };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  refused: { flex: 1, paddingBottom: TITLE_BLOCK },
});
