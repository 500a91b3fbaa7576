import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Text } from "@/components/base/Text";
import { navigate } from "@/routes/ref";
import { IconWithText } from "@/screens/lists/IconWithText";
import { cardStyles } from "@/screens/lists/main/cardStyles";
import { OptionsMenu } from "@/screens/lists/main/OptionsMenu";
import { useShopListCardWithOptionsMenu } from "@/screens/lists/main/useShopListCardWithOptionsMenu";
import type { ListActions } from "@/screens/lists/main/useShopListMainScreen";
import type { ShoppingList } from "@/services/lists/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";

const { palette } = colors;
const TEXTS = "shopList.shopListMainScreen.card";

type Props = { item: ShoppingList; actions: ListActions };

export function ShopListCardWithOptionsMenu({ item, actions }: Props) {
  const { isComplete, ...menu } = useShopListCardWithOptionsMenu(item.products);
  return (
    <View style={cardStyles.card}>
      <BodyCardContainer item={item} isComplete={isComplete} />
      <OptionsMenu list={item} actions={actions} {...menu} />
    </View>
  );
}

function BodyCardContainer({ item, isComplete }: { item: ShoppingList; isComplete: boolean }) {
  const { listId, name, totalMembers: members } = item;
  const { completed, total } = item.products;
  const progress = isComplete
    ? translate(`${TEXTS}.completeList`)
    : translate(`${TEXTS}.incompleteList`, { numberComplete: completed, numberIncomplete: total });

  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="link"
      onPress={() => navigate("ShopingListDetailScreen", { listId, shopListName: name })}
      style={cardStyles.body}
    >
      <Text text={name} weight="medium" numberOfLines={2} style={styles.name} />
      <View style={cardStyles.chips}>
        <IconWithText
          icon="user"
          text={`${members}`}
          label={translate(`${TEXTS}.members`, { members })}
          color={palette.blue200}
          style={styles.members}
        />
        <IconWithText
          icon={isComplete ? "snackbarCheck" : undefined}
          text={progress}
          color={isComplete ? palette.green100 : palette.red100}
          style={isComplete ? styles.complete : styles.incomplete}
        />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  name: { color: palette.grey900 },
  members: { backgroundColor: palette.lightBlue300 },
  complete: { backgroundColor: palette.lightGreen100 },
  incomplete: { backgroundColor: palette.lightRed100 },
});
