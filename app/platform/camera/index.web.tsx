import { Asset } from "expo-asset";
import { useEffect, useEffectEvent, useState } from "react";
import { BackCamera } from "@/platform/camera/BackCamera";
import type { CameraViewProps } from "@/platform/camera/types";
import type { Permission } from "@/platform/permission";
import { testPage } from "@/platform/testPage";

const answer = () => testPage.cameraAnswer ?? "granted";

/** The browser itself asks for the permission when the camera starts. */
export const cameraPermission: Permission = {
  check: async () => answer() === "granted",
  request: async () => answer(),
};

/** By default the decoder is fetched from the internet. */
const overrides = {
  locateFile: () => Asset.fromModule(require("zxing-wasm/reader/zxing_reader.wasm")).uri,
};

async function prepareCamera() {
  const devices = await navigator.mediaDevices.enumerateDevices();
  if (!devices.some(({ kind }) => kind === "videoinput")) throw new Error("There is no camera");
  const { prepareZXingModule } = await import("barcode-detector");
  await prepareZXingModule({ overrides, fireImmediately: true });
}

export function CameraView(props: CameraViewProps) {
  const [isPrepared, setIsPrepared] = useState(false);
  const giveUp = useEffectEvent(props.onUnavailable);
  useEffect(() => {
    prepareCamera().then(
      () => setIsPrepared(true),
      () => giveUp(),
    );
  }, []);
  return isPrepared && <BackCamera {...props} />;
}
