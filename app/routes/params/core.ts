import type { TextKey } from "@/texts/translate";

export type WebPage = { uriWeb: string; webViewTitle: TextKey };

export type CoreRoutes = {
  EmailConfirmation: undefined;
  WebViewScreen: WebPage;
};

export type CoreGuestRoutes = {
  SplashScreen: undefined;
  Welcome: undefined;
  Login: undefined;
  WebViewScreenGuest: WebPage;
};
