import { colors } from "@/theme/colors";

const LOYALTY_PROGRAMME = /mi nvl|mi ?norvale/i;

export function getDiscountColor(name: string | undefined, isCoupon: boolean): string {
  const { blue100, miNorvalePurple, red100 } = colors.palette;
  if (isCoupon) return blue100;
  return LOYALTY_PROGRAMME.test(name ?? "") ? miNorvalePurple : red100;
}
