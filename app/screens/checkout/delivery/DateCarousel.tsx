import { ScrollView, StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { CardFrame } from "@/components/delivery/CardFrame";
import type { DateEntry } from "@/store/checkout/deliveryWindows";
import { colors } from "@/theme/colors";
import { width } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const CARD_WIDTH = 68;

// The gap makes the screen's edge cut a card in the middle, which shows that there are more cards.
const room = width - spacing.medium - CARD_WIDTH / 2;
const gap = room / Math.floor(room / (CARD_WIDTH + spacing.tiny)) - CARD_WIDTH;

type Props = { dates: DateEntry[]; selectedDateId: string; onDateSelect: (id: string) => void };

export function DateCarousel({ dates, selectedDateId, onDateSelect }: Props) {
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {dates.map(({ id, ...date }) => (
        <DateCard
          key={id}
          {...date}
          isSelected={id === selectedDateId}
          onSelect={() => onDateSelect(id)}
        />
      ))}
    </ScrollView>
  );
}

type CardProps = Omit<DateEntry, "id"> & { isSelected: boolean; onSelect: () => void };

function DateCard({ dayNumber, dayOfWeek, month, isSelected, onSelect }: CardProps) {
  const color = isSelected ? colors.palette.darkGrey200 : colors.palette.grey700;
  return (
    <CardFrame selected={isSelected} onPress={onSelect} style={styles.card}>
      <Text text={dayNumber} style={typography.styles.h3Bold("", color)} />
      <Text text={dayOfWeek} style={typography.styles.bodyS("", color)} />
      <Text
        text={month}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        numberOfLines={1}
        style={typography.styles.bodyXs("", color)}
      />
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -spacing.medium },
  cards: { gap, paddingHorizontal: spacing.medium },
  card: {
    width: CARD_WIDTH,
    height: 88,
    alignItems: "center",
    justifyContent: "center",
    padding: 0,
  },
});
