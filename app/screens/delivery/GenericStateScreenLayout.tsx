import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { useSpoken } from "@/components/base/useSpoken";
import { BottomCTAScreenLayout } from "@/components/kit/BottomCTAScreenLayout";
import type { CustomButtonType } from "@/components/kit/CustomButton";
import { deliveryStyles } from "@/screens/delivery/deliveryStyles";
import { StepButton } from "@/screens/delivery/StepButton";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = {
  imageUri: IconName;
  title?: TextKey;
  subTitle?: TextKey;
  ctas: { tx: TextKey; sends: "NEXT" | "BACK"; type?: CustomButtonType }[];
};

export function GenericStateScreenLayout({ imageUri, title, subTitle, ctas }: Props) {
  const { send } = useGeolocationMachine();
  useSpoken(title && subTitle && `${translate(title)}. ${translate(subTitle)}`);
  return (
    <BottomCTAScreenLayout
      padding={spacing.large}
      cta={ctas.map(({ tx, sends, type }) => (
        <StepButton key={tx} tx={tx} type={type} onPress={() => send({ type: sends })} />
      ))}
    >
      <View style={deliveryStyles.middle}>
        <Icon icon={imageUri} />
        <Text role="heading" tx={title} style={styles.title} />
        <Text tx={subTitle} style={styles.subTitle} />
      </View>
    </BottomCTAScreenLayout>
  );
}

const styles = StyleSheet.create({
  title: typography.styles.h3Bold("", colors.palette.blue350),
  subTitle: { ...typography.styles.bodyM("", colors.palette.grey900), textAlign: "center" },
});
