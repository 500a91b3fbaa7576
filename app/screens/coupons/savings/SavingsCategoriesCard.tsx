import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { ReadAs } from "@/components/catalog/ReadAs";
import { NVLButton } from "@/components/nvl/NVLButton";
import { CategoriesEmptyState } from "@/screens/coupons/savings/CategoriesEmptyState";
import { savingsStyles } from "@/screens/coupons/savings/savingsStyles";
import type { MonthlySavings, SavingsCategory } from "@/services/coupons/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { formatCurrency } from "@/utils/money";

const savingsPiggy = require("@/assets/images/savingsPiggy.svg");
const pinkPig = require("@/assets/images/pinkPigEmptyState.svg");
const otros = require("@/assets/images/otros.svg");

const COLLAPSED_ROWS = 3;

const Up = () => <Icon icon="caretUp" size={18} color={colors.palette.blue100} />;
const Down = () => <Icon icon="caretDown" size={18} color={colors.palette.blue100} />;

export function SavingsCategoriesCard({ month }: { month?: MonthlySavings }) {
  return (
    <View style={savingsStyles.card}>
      {month && month.totalSavings !== 0 ? (
        <AmountCard {...month} />
      ) : (
        <CategoriesEmptyState
          picture={pinkPig}
          size={120}
          tx="savings.categoriesEmptyStateDescription"
        />
      )}
    </View>
  );
}

function AmountCard({ totalSavings, categories }: MonthlySavings) {
  return (
    <>
      <Image source={savingsPiggy} contentFit="contain" style={styles.piggy} />
      <Text size="lg" weight="bold" style={savingsStyles.centred}>
        {`${translate("savings.youSaved")} `}
        <Text text={formatCurrency(totalSavings)} size="lg" style={savingsStyles.marked} />
        {` ${translate("savings.youSavedIn")}`}
      </Text>
      <CategoryList categories={categories.filter(({ saving }) => saving !== 0)} />
    </>
  );
}

function CategoryList({ categories }: { categories: SavingsCategory[] }) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <>
      {(isExpanded ? categories : categories.slice(0, COLLAPSED_ROWS)).map((category) => (
        <CategoryItem key={category.title} {...category} />
      ))}
      {categories.length > COLLAPSED_ROWS && (
        <NVLButton
          preset="ghost"
          tx={isExpanded ? "common.seeLess" : "common.seeMore"}
          aria-expanded={isExpanded}
          RightAccessory={isExpanded ? Up : Down}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
        />
      )}
    </>
  );
}

function CategoryItem({ title, icon, saving }: SavingsCategory) {
  const amount = formatCurrency(saving);
  return (
    <ReadAs label={`${title} ${amount}`} style={savingsStyles.row}>
      <Image source={icon || otros} priority="high" contentFit="contain" style={styles.icon} />
      <Text text={title} style={[savingsStyles.text, styles.title]} />
      <Text text={amount} style={savingsStyles.marked} />
    </ReadAs>
  );
}

const styles = StyleSheet.create({
  piggy: { height: 50, marginBottom: -8 },
  icon: { width: 30, height: 30, borderRadius: 15 },
  // Without `minWidth`, a long word would push the amount out of the card in browsers.
  title: { flex: 1, minWidth: 0 },
  toggle: { height: 44, marginVertical: -8 },
});
