import { Camera } from "expo-camera";
import { phonePermission } from "@/platform/phonePermission";

export { BackCamera as CameraView } from "@/platform/camera/BackCamera";

export const cameraPermission = phonePermission(
  () => Camera.getCameraPermissionsAsync(),
  () => Camera.requestCameraPermissionsAsync(),
);
