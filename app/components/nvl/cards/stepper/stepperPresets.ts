import type { StepperPage } from "@/components/nvl/cards/stepper/StepperPageView";
import { translate } from "@/texts/translate";

export const stepperPresets = {
  scanner: [
    {
      id: 1,
      titleTx: translate("stepper.scanner.titleOne"),
      bodyTx: translate("stepper.scanner.bodyOne"),
      imageSourse: require("@/assets/images/ScannerProduct.svg"),
    },
    {
      id: 2,
      titleTx: translate("stepper.scanner.titleTwo"),
      bodyTx: translate("stepper.scanner.bodyTwo"),
      imageSourse: require("@/assets/images/LocationStepper.svg"),
    },
    {
      id: 3,
      titleTx: translate("stepper.scanner.titleThree"),
      bodyTx: translate("stepper.scanner.bodyThree"),
      imageSourse: require("@/assets/images/Scanner.svg"),
    },
  ],
  favorite: [
    {
      id: 1,
      titleTx: translate("stepper.favorite.titleOne"),
      bodyTx: translate("stepper.favorite.bodyOne"),
      imageSourse: require("@/assets/images/favoriteGirl.svg"),
    },
    {
      id: 2,
      titleTx: translate("stepper.favorite.titleTwo"),
      bodyTx: translate("stepper.favorite.bodyTwo"),
      imageSourse: require("@/assets/images/cookieGirl.svg"),
    },
    {
      id: 3,
      titleTx: translate("stepper.favorite.titleThree"),
      bodyTx: translate("stepper.favorite.bodyThree"),
      imageSourse: require("@/assets/images/happyGirl.svg"),
    },
  ],
  cupons: [
    {
      id: 1,
      titleTx: translate("stepper.cupons.titleOne"),
      bodyTx: translate("stepper.cupons.bodyOne"),
      imageSourse: require("@/assets/images/Cupons.svg"),
    },
    {
      id: 2,
      titleTx: translate("stepper.cupons.titleTwo"),
      bodyTx: translate("stepper.cupons.bodyTwo"),
      imageSourse: require("@/assets/images/qrGirl.svg"),
    },
    {
      id: 3,
      titleTx: translate("stepper.cupons.titleThree"),
      bodyTx: translate("stepper.cupons.bodyThree"),
      imageSourse: require("@/assets/images/moneyGirl.svg"),
    },
  ],
} satisfies Record<string, StepperPage[]>;
