import { Keyboard, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { TextField } from "@/components/base/TextField";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey200, grey900 } = colors.palette;

type Props = { text: string; onChange: (text: string) => void; onSearch: () => void };

export function QuestionSearchField({ text, onChange, onSearch }: Props) {
  return (
    <View style={styles.band}>
      <TextField
        value={text}
        placeholderTx="faqsCategories.placeHolder"
        returnKeyType="search"
        autoCorrect={false}
        textAlignVertical="center"
        onChangeText={onChange}
        onSubmitEditing={onSearch}
        onBlur={onSearch}
        inputWrapperStyle={styles.frame}
        style={styles.text}
      />
      <Icon
        icon={text ? "crossCircle" : "search"}
        size={22}
        color={blue100}
        accessibilityLabel={translate(`faqsCategories.${text ? "clearButton" : "searchButton"}`)}
        onPress={() => (text ? onChange("") : Keyboard.dismiss())}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    paddingHorizontal: spacing.medium,
    paddingBottom: spacing.medium,
    borderBottomWidth: 1,
    borderColor: grey200,
  },
  frame: {
    height: spacing.huge,
    paddingRight: spacing.extraLarge,
    borderRadius: spacing.extraSmall,
  },
  text: { color: grey900 },
  button: {
    position: "absolute",
    right: spacing.medium,
    width: spacing.huge,
    height: spacing.huge,
    alignItems: "center",
    justifyContent: "center",
  },
});
