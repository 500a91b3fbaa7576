import { navigate } from "@/routes/ref";

export function backToHome() {
  navigate("Home");
}
