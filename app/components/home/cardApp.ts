import { cardListing } from "@/components/home/openSection";
import { Constants } from "@/config/constants/Constants";
import { openAddress } from "@/utils/openAddress";
import { openLink, openOutside } from "@/utils/openLink";

/**
 * Opens the app of the Norvale card or, if that fails, the page of that app in the phone's app
 * store.
 */
export function onStoreFvlPress(): Promise<void> {
  return openAddress(Constants.URI_APP_TARJETA_NORVALE).catch(() => openOutside(cardListing()));
}

export function pressMiNorvale(isAuth: boolean): Promise<void> {
  return isAuth ? onStoreFvlPress() : openLink(Constants.URI_REGISTER);
}
