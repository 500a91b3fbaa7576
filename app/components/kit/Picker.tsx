import {
  type ImageStyle,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { chosenState } from "@/components/base/chosenState";
import { Icon } from "@/components/base/Icon";
import { Text, type TextProps } from "@/components/base/Text";
import { phoneOS } from "@/platform/device";
import { type TextKey, type TextOptions, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, darkGrey100, grey700, lightBlue100, lightBlue300 } = colors.palette;

type Option = { label: string; value: string | number };

type Props<Choice extends Option> = {
  /** The caption above the field: `label` is the text itself, `txLabel` its key. */
  label?: string;
  txLabel?: TextKey;
  txOptionLabel?: TextOptions;
  labelSize?: TextProps["size"];
  labelStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  data: readonly Choice[];
  valueSelected?: Choice["value"];
  placeholder: string;
  open: boolean;
  setOpen: (open: boolean) => void;
  onSelectItem: (option: Choice) => void;
  mainStyleContainer?: StyleProp<ViewStyle>;
  styleContainer?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  arrowIconStyle?: StyleProp<ImageStyle>;
  dropDownStyle?: StyleProp<ViewStyle>;
};

export function Picker<Choice extends Option>(props: Props<Choice>) {
  const {
    txLabel,
    labelSize = "xxs",
    disabled,
    data,
    valueSelected,
    placeholder,
    open,
    setOpen,
    onSelectItem,
  } = props;
  const chosen = data.find(({ value }) => value === valueSelected);
  const caption = props.label ?? (txLabel && translate(txLabel, props.txOptionLabel));

  function choose(option: Choice) {
    setOpen(false);
    onSelectItem(option);
  }

  return (
    <View style={props.mainStyleContainer}>
      {caption && (
        <Text
          aria-hidden
          text={caption}
          size={labelSize}
          style={[styles.caption, props.labelStyle]}
        />
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={caption && `${caption}: ${chosen?.label ?? placeholder}`}
        disabled={disabled}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        style={[
          styles.row,
          styles.field,
          props.styleContainer,
          disabled && [styles.disabled, props.disabledStyle],
        ]}
      >
        <Text
          text={chosen?.label ?? placeholder}
          numberOfLines={1}
          style={[styles.label, !chosen && styles.placeholder]}
        />
        <Icon
          icon={open ? "caretUp" : "caretDown"}
          size={spacing.mediumLarge}
          color={disabled ? grey700 : blue100}
          style={props.arrowIconStyle}
        />
      </Pressable>
      {open && (
        <View style={[styles.list, props.dropDownStyle]}>
          <ScrollView nestedScrollEnabled>
            {data.map((option, index) => (
              <Pressable
                key={option.value}
                accessibilityRole="button"
                {...chosenState(option === chosen)}
                onPress={() => choose(option)}
                style={({ pressed }) => [
                  styles.row,
                  index > 0 && phoneOS === "ios" && styles.separated,
                  (pressed || option === chosen) && styles.chosen,
                ]}
              >
                <Text text={option.label} style={styles.label} />
              </Pressable>
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.semiHugeXl,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: spacing.small,
  },
  field: { borderWidth: 1, borderColor: blue100, borderRadius: spacing.tiny },
  disabled: { borderColor: grey700 },
  caption: { marginBottom: spacing.tiny },
  label: { ...typography.styles.bodyS("", darkGrey100), flex: 1 },
  placeholder: { color: grey700 },
  list: {
    ...shadows.softMini,
    elevation: 5,
    maxHeight: 150,
    marginTop: spacing.tiny,
    borderRadius: spacing.tiny,
    backgroundColor: colors.background,
  },
  separated: { borderTopWidth: 1, borderColor: lightBlue300 },
  chosen: { backgroundColor: lightBlue100 },
});
