import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { chosenState } from "@/components/base/chosenState";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import type { ColorOption, Selection, SizeOption } from "@/screens/catalog/productDetail/variants";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, darkGrey200, grey300, grey900, neutral100 } = colors.palette;

type Props = {
  colors: ColorOption[];
  sizes: SizeOption[];
  selectedColor: Selection;
  selectedSize: Selection;
  onSelectColor: (id: string) => void;
  onSelectSize: (id: string) => void;
};

export function VariantSelector(props: Props) {
  const color = props.colors.find(({ id }) => id === props.selectedColor);
  const size = props.sizes.find(({ id }) => id === props.selectedSize);
  return (
    <View style={styles.block}>
      {props.colors.length > 0 && (
        <Section title="pdp.color" chosenName={color?.name}>
          <ColorSelector
            colors={props.colors}
            selectedColor={props.selectedColor}
            onSelect={props.onSelectColor}
          />
        </Section>
      )}
      {props.sizes.length > 0 && (
        <Section title="pdp.size" chosenName={size?.label}>
          <SizeSelector
            sizes={props.sizes}
            selectedSize={props.selectedSize}
            onSelect={props.onSelectSize}
          />
        </Section>
      )}
    </View>
  );
}

type SectionProps = { title: TextKey; chosenName: string | undefined; children: ReactNode };

function Section({ title, chosenName, children }: SectionProps) {
  return (
    <View role="group" aria-label={translate(title)} style={styles.section}>
      <Text numberOfLines={1} style={styles.title}>
        {translate(title)} <Text text={chosenName} style={styles.chosenName} />
      </Text>
      <View style={styles.chips}>{children}</View>
    </View>
  );
}

type ColorProps = {
  colors: ColorOption[];
  selectedColor: Selection;
  onSelect: (id: string) => void;
};

function ColorSelector({ colors, selectedColor, onSelect }: ColorProps) {
  return colors.map((color) => (
    <Chip
      key={color.id}
      {...color}
      isChosen={color.id === selectedColor}
      onPress={() => onSelect(color.id)}
    />
  ));
}

type SizeProps = { sizes: SizeOption[]; selectedSize: Selection; onSelect: (id: string) => void };

function SizeSelector({ sizes, selectedSize, onSelect }: SizeProps) {
  return sizes.map(({ id, label, available }) => (
    <Chip
      key={id}
      name={label}
      available={available}
      isChosen={id === selectedSize}
      onPress={() => onSelect(id)}
    />
  ));
}

type ChipProps = Omit<ColorOption, "id"> & { isChosen: boolean; onPress: () => void };

function Chip({ name, imageUrl, available, isChosen, onPress }: ChipProps) {
  return (
    <Pressable
      {...chosenState(isChosen)}
      accessibilityRole="button"
      accessibilityLabel={available ? name : translate("pdp.optionSoldOut", { name })}
      // A sold-out choice can be undone. Otherwise, colour and size could lock each other.
      disabled={!available && !isChosen}
      onPress={onPress}
      style={[styles.ring, isChosen && styles.chosenRing]}
    >
      <View style={styles.circle}>
        {imageUrl ? (
          <Image source={imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <Text
            text={name}
            adjustsFontSizeToFit
            numberOfLines={2}
            style={name.length > 3 ? styles.longLabel : styles.label}
          />
        )}
        {!available && (
          <>
            <View style={styles.veil} />
            <View style={styles.stroke} />
          </>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.medium, paddingHorizontal: spacing.medium },
  section: { gap: spacing.tiny },
  title: typography.styles.bodyM("", grey900),
  chosenName: typography.styles.BodyMBold("", grey900),
  chips: { flexDirection: "row", flexWrap: "wrap", gap: spacing.extraSmall },
  ring: {
    padding: spacing.tiny,
    borderWidth: 1,
    borderColor: colors.transparent,
    borderRadius: spacing.huge,
  },
  chosenRing: { borderColor: blue100 },
  circle: {
    width: spacing.huge,
    height: spacing.huge,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: grey300,
    borderRadius: spacing.large,
  },
  label: { ...typography.styles.BodyMBold("", grey900), textAlign: "center" },
  longLabel: { ...typography.styles.bodyXsBold("", grey900), textAlign: "center" },
  veil: { ...StyleSheet.absoluteFill, opacity: 0.6, backgroundColor: neutral100 },
  stroke: {
    position: "absolute",
    width: spacing.semiHuge,
    height: spacing.micro,
    backgroundColor: darkGrey200,
    transform: [{ rotate: "45deg" }],
  },
});
