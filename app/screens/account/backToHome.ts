import { navigate } from "@/navigation/ref";

export function backToHome() {
  navigate("Home");
}
