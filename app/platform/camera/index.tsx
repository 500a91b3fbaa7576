import { Camera } from "expo-camera";
import { phonePermission } from "@/platform/phonePermission";

export { BackCamera as CameraView } from "@/platform/camera/BackCamera";

export const cameraPermission = phonePermission(
  "android.permission.CAMERA",
  () => Camera.getCameraPermissionsAsync(),
  () => Camera.requestCameraPermissionsAsync(),
);
