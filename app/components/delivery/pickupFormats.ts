import type { IconName } from "@/components/base/Icon";
import type { Pin } from "@/platform/map/types";
import type { PickupPoint } from "@/services/delivery/types";

export type PickupFormat = { label: string; logo: IconName; pin: Pin };

export const pickupFormats: PickupFormat[] = [
  { label: "Plazon", logo: "norvalePlazon", pin: "pinPlazon" },
  { label: "Vecinal", logo: "norvaleVecinal", pin: "pinVecinal" },
  { label: "Rauda", logo: "norvaleRauda", pin: "pinRauda" },
  { label: "Magno", logo: "nvlMagno", pin: "pinMagno" },
];

export function formatOf({ storeType }: PickupPoint): PickupFormat | undefined {
  return pickupFormats.find(({ label }) => label.toUpperCase() === storeType.toUpperCase());
}
