import type { FlexStyle, StyleProp, TextStyle, ViewStyle } from "react-native";
import type { IconName } from "@/components/base/Icon";
import type { User } from "@/services/user/types";
import type { TextKey } from "@/texts/translate";

/** Whom the header greets; false or nothing for a guest. */
export type HeaderUser = Pick<User, "nombre" | "apellido"> | false | null;

export type SwitchProps = {
  user?: HeaderUser;
  onPressBtnBranches?: () => void;
  onPressBtnEcommerce?: () => void;
  /** Turns the spinner on the online-shop side. */
  isEnteringShop?: boolean;
  /** A new value sets the spinner back to its start. */
  resetAnimationKey?: string | number;
};

/** A title, a title key or a left icon gives the title layout; without any of them the header greets. */
export type NVLHeaderProps = SwitchProps & {
  title?: string;
  titleTx?: TextKey;
  titleFormat?: FlexStyle["justifyContent"];
  titleStyle?: StyleProp<TextStyle>;
  leftIcon?: IconName;
  /** In the greeting layout the bell. */
  rightIcon?: IconName;
  /** In the greeting layout the press of the avatar. */
  onLeftPress?: () => void;
  /** In the greeting layout the press of the bell or, for a guest, of the sign-in link. */
  onRightPress?: () => void;
  rightContainerStyle?: StyleProp<ViewStyle>;
  /** White, with blue title and icons. */
  secondary?: boolean;
  /** A taller header that also shows the user. */
  profile?: boolean;
  avatarUrl?: string;
  onPressProfile?: () => void;
  countUnredNotifications?: number;
  /** Shows the store/online-shop switch; the colours then follow the app's face. */
  hasEcommerceSwitch?: boolean;
  height?: number;
  customHeaderHeight?: number;
  bgColorHeader1?: string;
  bgColorHeader2?: string;
  onHeaderLayout?: (height: number) => void;
};
