import type { ImageProps } from "expo-image";
import type { CustomButtonType } from "@/components/kit/CustomButton";

export type CustomVModalValues = {
  image?: ImageProps["source"];
  titleText?: string;
  descriptionText?: string;
  mainButtonText?: string;
  mainButtonType?: CustomButtonType;
  /** Null or an empty text hides the button, even if the preset has a text for it. */
  secondaryButtonText?: string | null;
  secondaryButtonType?: CustomButtonType;
};

export function customVModalValues(
  own: CustomVModalValues,
  preset: CustomVModalValues = {},
): CustomVModalValues {
  const { secondaryButtonText } = own;
  return {
    image: own.image || preset.image,
    titleText: own.titleText || preset.titleText,
    descriptionText: own.descriptionText || preset.descriptionText,
    mainButtonText: own.mainButtonText || preset.mainButtonText,
    mainButtonType: own.mainButtonType || preset.mainButtonType,
    secondaryButtonText:
      secondaryButtonText === undefined ? preset.secondaryButtonText : secondaryButtonText,
    secondaryButtonType: own.secondaryButtonType || preset.secondaryButtonType,
  };
}
