import type { IconName } from "@/components/base/Icon";

type StoreFormat = { name: string; label: string; logo: IconName };

/** Branches and coupons refer to a format by its `name`. */
export const storeFormats: StoreFormat[] = [
  { name: "Granplaza", label: "Plazon", logo: "plazonLogo" },
  { name: "Vecinal", label: "Vecinal", logo: "vecinalLogo" },
  { name: "Rauda", label: "Rauda", logo: "raudaLogo" },
  { name: "Magno", label: "Magno", logo: "magnoLogo" },
];

export function selectBranchTypeLogo(type: string): IconName | undefined {
  return storeFormats.find(({ name }) => name === type)?.logo;
}
