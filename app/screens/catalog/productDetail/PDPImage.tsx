import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { shareSheet } from "@/platform/share";
import { ImageGallery } from "@/screens/catalog/productDetail/ImageGallery";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100 } = colors.palette;

type Props = {
  images: string[];
  link: string;
  /** The heart. */
  children: ReactNode;
};

export function PDPImage({ images, link, children }: Props) {
  function share() {
    shareSheet.share({ message: link }).catch((error) => console.error("Nothing shared:", error));
  }

  return (
    <View style={styles.block}>
      <ImageGallery key={images.join()} images={images} />
      <View style={styles.buttons}>
        {children}
        {!!link && (
          <Icon
            icon="share"
            color={blue100}
            accessibilityLabel={translate("pdp.share")}
            hitSlop={spacing.micro}
            onPress={share}
            containerStyle={styles.share}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The page's gap completes the room under the dots.
  block: { height: 240 - spacing.medium },
  buttons: {
    position: "absolute",
    top: spacing.extraSmall,
    right: spacing.medium,
    gap: spacing.extraSmall,
  },
  share: {
    width: spacing.semiHuge,
    height: spacing.semiHuge,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: blue100,
    borderRadius: spacing.tiny,
    backgroundColor: colors.background,
  },
});
