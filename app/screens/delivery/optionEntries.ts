import type { OptionEntry } from "@/components/delivery/DeliveryOptionCard";
import type { Regionalizer, RegionalizerOption } from "@/services/shop/types";
import { translate } from "@/texts/translate";
import { argentineTime } from "@/utils/argentineTime";

const OPTIONS = {
  pickup: { id: 1, texts: "drive-delivery", icon: "driveDelivery" },
  delivery: { id: 2, texts: "home-delivery", icon: "homeDelivery" },
  quickCommerce: { id: 3, texts: "fast-delivery", icon: "fastDelivery" },
  tryAddress: { id: 4, texts: "geo-delivery", icon: "geoDelivery" },
} as const;

const MAIN = ["pickup", "delivery", "quickCommerce"] as const;

/** Quick delivery runs from 8 to 20 h in Argentina, whatever the phone's time zone. */
export function isFastDeliveryAvailable(now = new Date()): boolean {
  const { time } = argentineTime(now);
  return time >= "08:00" && time < "20:00";
}

/** `regionalizer` describes the cards. Missing texts come from the app. */
export function optionEntries(regionalizer: Regionalizer = {}, now = new Date()) {
  const offered = MAIN.filter((name) => regionalizer[name]);
  const { tryAddress } = regionalizer;
  return {
    main: (offered.length > 0 ? offered : MAIN).map((name) => entry(name, regionalizer[name], now)),
    trial: {
      ...entry("tryAddress", tryAddress?.showOption ? tryAddress : undefined, now),
      disabled: true,
    },
  };
}

function entry(name: keyof Regionalizer, own: RegionalizerOption | undefined, now: Date) {
  const { id, texts, icon } = OPTIONS[name];
  const card: OptionEntry = {
    id,
    title: own?.title || translate(`geolocation.delivery-options.cards.${texts}.title`),
    description:
      own?.description || translate(`geolocation.delivery-options.cards.${texts}.description`),
    icon,
    imageSrc: own?.imageSrc,
    highlightBadge: own?.highlight.show ? own.highlight : undefined,
    disabled: own?.showOption === false,
  };
  if (name === "quickCommerce") {
    const quick = "geolocation.delivery-options.cards.fast-delivery";
    card.disabled ||= !isFastDeliveryAvailable(now);
    card.tooltipText = translate(`${quick}.availableTime`);
    if (own?.showMaxItemsQuickCommerce) {
      const text = translate(`${quick}.showMaxItemsQuickCommerce`);
      card.secondaryBadge = { text, outlined: true };
    }
  }
  return card;
}
