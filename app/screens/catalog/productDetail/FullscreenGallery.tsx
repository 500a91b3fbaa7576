import { useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { WindowLayer } from "@/components/kit/WindowLayer";
import { ImagePager, Indicator } from "@/screens/catalog/productDetail/ImagePager";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { neutral100, neutral850 } = colors.palette;

type Props = {
  images: string[];
  fullscreenImage: string;
  setFullscreenImage: (image: null) => void;
};

export function FullscreenGallery(props: Props) {
  return (
    <WindowLayer
      transparent
      animationType="fade"
      aria-label={translate("pdp.gallery.title")}
      onLeave={() => props.setFullscreenImage(null)}
    >
      <Pictures {...props} />
    </WindowLayer>
  );
}

function Pictures({ images, fullscreenImage, setFullscreenImage }: Props) {
  const { height } = useWindowDimensions();
  const startIndex = Math.max(0, images.indexOf(fullscreenImage));
  const [activeFullscreenIndex, setActiveFullscreenIndex] = useState(startIndex);
  return (
    <View style={styles.veil}>
      <FullscreenGalleryHeader {...{ images, activeFullscreenIndex, setFullscreenImage }} />
      <ImagePager
        images={images}
        height={height / 2}
        startIndex={startIndex}
        pageLabel="pdp.gallery.picture"
        onIndexChange={setActiveFullscreenIndex}
        onPress={() => setFullscreenImage(null)}
      />
      <Indicator
        images={images}
        activeIndex={activeFullscreenIndex}
        activeColor={neutral100}
        wrapperStyle={styles.dots}
      />
    </View>
  );
}

type HeaderProps = Omit<Props, "fullscreenImage"> & { activeFullscreenIndex: number };

function FullscreenGalleryHeader({
  images,
  activeFullscreenIndex,
  setFullscreenImage,
}: HeaderProps) {
  return (
    <View style={styles.header}>
      <Pressable
        accessibilityRole="button"
        hitSlop={spacing.small}
        onPress={() => setFullscreenImage(null)}
        style={styles.close}
      >
        <Icon icon="back" color={neutral100} />
        <Text tx="pdp.closeText" style={styles.closeText} />
      </Pressable>
      <View style={styles.pill}>
        <Text text={`${activeFullscreenIndex + 1}/${images.length}`} style={styles.counter} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: "center", backgroundColor: neutral850 },
  header: {
    position: "absolute",
    top: 58,
    left: spacing.medium,
    right: spacing.medium,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  close: { flexDirection: "row", alignItems: "center", gap: spacing.tiny },
  closeText: typography.styles.bodyM("", neutral100),
  pill: {
    paddingHorizontal: spacing.tiny,
    borderRadius: spacing.giant,
    backgroundColor: neutral100,
  },
  counter: typography.styles.bodySBold(),
  dots: { gap: spacing.extraSmall, marginTop: spacing.medium },
});
