import { Constants } from "@/config/constants/Constants";
import type { AppNavigation } from "@/routes/params";
import { useAppSelector } from "@/store/hooks";
import type { TextKey } from "@/texts/translate";

const NVL = require("@/assets/images/NVL.svg");
const welcomeImage = require("@/assets/images/WelcomeImage.svg");

export function useWelcome() {
  const { login, isAuth } = useAppSelector((state) => state.auth);

  /** Opens a web page inside the app. */
  function handleRegistration(
    navigation: AppNavigation,
    webViewTitle: TextKey = "webView.register",
    uriWeb: string = Constants.URI_HOME_NVL,
  ) {
    navigation.navigate(isAuth ? "WebViewScreen" : "WebViewScreenGuest", { webViewTitle, uriWeb });
  }

  return { NVL, welcomeImage, handleRegistration, login, isAuth };
}
