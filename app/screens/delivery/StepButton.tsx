import { CustomButton, type CustomButtonProps } from "@/components/kit/CustomButton";
import { type TextKey, translate } from "@/texts/translate";

type Props = Omit<CustomButtonProps, "title"> & { tx: TextKey };

export function StepButton({ tx, style, ...others }: Props) {
  return (
    <CustomButton title={translate(tx)} style={[{ alignSelf: "stretch" }, style]} {...others} />
  );
}
