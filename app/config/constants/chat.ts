import { settings } from "@/config/settings";

export const CHAT = {
  CHATBOX_WEBCHAT_ID: settings.chatWidgetId,
  CHATBOX_CHANNEL_ID: `norvaleargentina-webchat-null-${settings.chatWidgetId}`,
  CHATBOX_URL: `${settings.chatApiUrl}/v2.0/chats-actions/trigger-intent`,
  CHATBOX_WIDGET_HOST: settings.chatWidgetUrl,
  CHATBOX_SOURCE: settings.chatSource,
  CHATBOX_EVENTS: {
    /** With this address, the chat asks the app for a scan of the identity card. */
    GET_DNI: settings.chatDniAddress,
    IS_LOADED: "bmChatLoaded",
    HAS_FAILED: "bmChatFailed",
    GET_LOCATION: "bmChatGetLocation",
  },
  CHATBOX_ACCESS_TOKEN: settings.chatAccessToken,
} as const;
