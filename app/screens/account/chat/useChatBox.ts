import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { useGeolocation } from "@/components/branches/useGeolocation";
import { Constants } from "@/config/constants/Constants";
import { showAlert } from "@/platform/alert";
import type { ChatFrameHandle } from "@/platform/chatFrame/types";
import { navigate } from "@/routes/ref";
import {
  CONTACT_ID_SCRIPT,
  contactIdIn,
  locationScript,
  messageScript,
  variablesScript,
} from "@/screens/account/chat/chatScripts";
import { parseDNIFromScanner } from "@/screens/account/chat/parseDNIFromScanner";
import { ChatboxApi } from "@/services/account/ChatboxApi";
import type { IdentityCard } from "@/services/account/types";
import { useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { openOutside } from "@/utils/openLink";

const { IS_LOADED, HAS_FAILED, GET_LOCATION, GET_DNI } = Constants.CHATBOX_EVENTS;

export function useChatBox() {
  const navigation = useNavigation();
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const geolocation = useGeolocation();
  const [loadingChatBot, setLoadingChatBot] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const frame = useRef<ChatFrameHandle>(null);
  const takeContactId = useRef<(contactId: string) => void>(undefined);

  async function onGetLocation() {
    if (!geolocation.geolocationHasPermissions) {
      await geolocation.requestGeolocationPermission(Constants.GEOLOCATION.MESSAGE_CHATBOT);
    }
    const position = await geolocation.getCurrentPosition();
    frame.current?.inject(locationScript(position));
  }

  function onScanDNI(text: string) {
    const qrData = parseDNIFromScanner(text);
    if (qrData) return sendQRDataToAPI(qrData);
    showAlert({
      title: translate("chatBoxScreen.errorParsingDNITitle"),
      text: translate("chatBoxScreen.errorParsingDNI"),
      accept: translate("chatBoxScreen.errorParsingDNIButton"),
    });
  }

  function getContactIdFromWebchat(): Promise<string> {
    return new Promise((resolve) => {
      takeContactId.current = resolve;
      if (frame.current) frame.current.inject(CONTACT_ID_SCRIPT);
      else console.error("WebView no está inicializado");
    });
  }

  async function sendQRDataToAPI(qrData: IdentityCard) {
    const contactId = await getContactIdFromWebchat();
    const { kind } = await ChatboxApi.sendDNIToBotmaker({ contactId, qrData });
    if (kind !== "ok") console.error("error", kind);
  }

  function onOtherAddress(address: string) {
    // The chat's page stays loaded while another screen is in front, and must not open anything
    // then.
    if (!navigation.isFocused()) return;
    if (address !== GET_DNI) return void openOutside(address);
    navigate(isAuth ? "CameraScanner" : "CameraScannerGuest", { onScanDNI });
  }

  function handleEvents(message: string) {
    const contactId = contactIdIn(message);
    if (contactId) takeContactId.current?.(contactId);
    else if (message === IS_LOADED) setLoadingChatBot(false);
    else if (message === HAS_FAILED) setHasFailed(true);
    else if (message === GET_LOCATION) onGetLocation();
    else if (message === GET_DNI) onOtherAddress(message);
  }

  function retry() {
    setLoadingChatBot(true);
    setHasFailed(false);
  }

  return {
    loadingChatBot,
    hasFailed,
    onLost: () => setHasFailed(true),
    retry,
    frame,
    handleEvents,
    onOtherAddress,
    setVars: (variables: Record<string, string>) =>
      frame.current?.inject(variablesScript(variables)),
    sendMessage: (message: string) => frame.current?.inject(messageScript(message)),
  };
}
