import { LoopingCarousel } from "@/components/kit/LoopingCarousel";
import { BannerPicture } from "@/components/shop/BannerPicture";
import { useFilteredBanners } from "@/components/shop/useFilteredBanners";
import { HomeVTracking } from "@/components/tracking/HomeVTracking";
import type { BannerVariant } from "@/services/shop/types";
import type { TrackingEntry } from "@/services/tracking/types";

export const HERO_HEIGHT = 160;

type Slide = BannerVariant | TrackingEntry;

type Props = {
  banners: Slide[];
  onPress: (banner: BannerVariant) => void;
  onTrackingPress: (orderId: string) => void;
};

const isBanner = (slide: Slide) => "imageUrl" in slide;
const keyOf = (slide: Slide) => (isBanner(slide) ? slide.imageUrl : slide.order.orderId);

/** A carousel of the customer's orders, followed by the banners. */
export function CustomVCarousel({ banners, onPress, onTrackingPress }: Props) {
  const { activeBanners } = useFilteredBanners(banners);

  function pressOf(slide: Slide) {
    if (!isBanner(slide)) return () => onTrackingPress(slide.order.orderId);
    return slide.linkUrl ? () => onPress(slide) : undefined;
  }

  return (
    <LoopingCarousel
      // When the slides change, the new `key` restarts the carousel at its first page, where orders
      // are.
      key={activeBanners.map(keyOf).join()}
      items={activeBanners}
      height={HERO_HEIGHT}
      pressOf={pressOf}
      renderItem={(slide, isSeen) =>
        isBanner(slide) ? (
          <BannerPicture address={slide.imageUrl} name={slide.alternativeTex} />
        ) : (
          <HomeVTracking orderProps={slide} isSeen={isSeen} />
        )
      }
    />
  );
}
