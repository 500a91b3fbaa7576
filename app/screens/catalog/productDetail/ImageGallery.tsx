import { useState } from "react";
import { FullscreenGallery } from "@/screens/catalog/productDetail/FullscreenGallery";
import { ImagePager, Indicator, NoPicture } from "@/screens/catalog/productDetail/ImagePager";
import { colors } from "@/theme/colors";

const HEIGHT = 192;

export function ImageGallery({ images }: { images: string[] }) {
  const [index, setIndex] = useState(0);
  const [enlarged, setEnlarged] = useState<number | null>(null);
  if (images.length === 0) return <NoPicture />;
  return (
    <>
      <ImagePager
        images={images}
        height={HEIGHT}
        pageLabel="pdp.gallery.enlarge"
        onIndexChange={setIndex}
        onPress={setEnlarged}
      />
      <Indicator images={images} activeIndex={index} activeColor={colors.palette.darkGrey200} />
      {enlarged !== null && (
        <FullscreenGallery
          images={images}
          startIndex={enlarged}
          onClose={() => setEnlarged(null)}
        />
      )}
    </>
  );
}
