import { useState } from "react";
import { StyleSheet } from "react-native";
import { FullscreenGallery } from "@/screens/catalog/productDetail/FullscreenGallery";
import { ImagePager, Indicator, NoPicture } from "@/screens/catalog/productDetail/ImagePager";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const HEIGHT = 192;

export function ImageGallery({ images }: { images: string[] }) {
  const [activeIndex, setActiveIndex] = useState(0);
  const [fullscreenImage, setFullscreenImage] = useState<string | null>(null);
  if (images.length === 0) return <NoPicture />;
  return (
    <>
      <ImagePager
        images={images}
        height={HEIGHT}
        pageLabel="pdp.gallery.enlarge"
        onIndexChange={setActiveIndex}
        onPress={(index) => setFullscreenImage(images[index] ?? null)}
      />
      <Indicator
        images={images}
        activeIndex={activeIndex}
        activeColor={colors.palette.darkGrey200}
        wrapperStyle={styles.dots}
      />
      {fullscreenImage !== null && (
        <FullscreenGallery {...{ images, fullscreenImage, setFullscreenImage }} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  dots: {
    gap: spacing.extraSmall,
    marginTop: spacing.extraSmall,
    paddingVertical: spacing.extraSmall,
  },
});
