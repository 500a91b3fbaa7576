import { OptionCard } from "@/components/delivery/OptionCard";
import { colors } from "@/theme/colors";

type Props = { title: string; description: string; selected?: boolean; onPress: () => void };

export function AddressOptionCard(address: Props) {
  return <OptionCard titleColor={colors.palette.darkGrey200} {...address} />;
}
