import { useState } from "react";
import {
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { Icon } from "@/components/base/Icon";
import { TextField, type TextFieldAccessoryProps } from "@/components/base/TextField";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

const { blue100, neutral400 } = colors.palette;

const HEIGHT = 48;

/**
 * In browsers, pressing the search icon would first take the focus from the field, and without the
 * focus the icon disappears before it is pressed.
 */
const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };

type Props = {
  search: string;
  setSearch?: (search: string) => void;
  onSearch?: () => void;
  /** Called on a press of the bar if `editable` is false: the whole bar is then a button. */
  onPress?: () => void;
  editable?: boolean;
  autoFocus?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export function SearchBar({
  search,
  setSearch,
  onSearch,
  onPress,
  editable = true,
  autoFocus,
  containerStyle,
}: Props) {
  const [isFocused, setIsFocused] = useState(false);

  function searchFromIcon() {
    Keyboard.dismiss();
    onSearch?.();
  }

  return (
    <Pressable
      accessible={!editable}
      accessibilityRole={editable ? undefined : "button"}
      accessibilityLabel={editable ? undefined : search || translate("searchBar.placeholder")}
      tabIndex={editable ? -1 : 0}
      onPress={onPress}
      style={({ pressed }) => [pressed && !editable && styles.pressed, containerStyle]}
    >
      <View aria-hidden={!editable} style={!editable && styles.untouchable}>
        <TextField
          value={search}
          onChangeText={setSearch}
          placeholderTx="searchBar.placeholder"
          autoCorrect={false}
          editable={editable}
          tabIndex={editable ? 0 : -1}
          autoFocus={autoFocus}
          returnKeyType="search"
          onSubmitEditing={onSearch}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          LeftAccessory={isFocused ? undefined : Lens}
          inputWrapperStyle={[styles.frame, isFocused && styles.focused]}
          style={[styles.input, search !== "" && styles.typed]}
        />
      </View>
      {isFocused && (
        <Icon
          {...keepFocus}
          icon="search"
          color={blue100}
          accessibilityLabel={translate("searchBar.search")}
          onPress={searchFromIcon}
          containerStyle={styles.button}
        />
      )}
    </Pressable>
  );
}

function Lens({ style }: TextFieldAccessoryProps) {
  return <Icon icon="search" color={blue100} containerStyle={style} />;
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  untouchable: { pointerEvents: "none" },
  frame: { height: HEIGHT, alignItems: "center", borderColor: neutral400 },
  focused: { borderColor: blue100, paddingRight: HEIGHT - spacing.small },
  /** Smaller on narrow phones, so that the whole placeholder shows. */
  input: { marginHorizontal: spacing.extraSmall, fontSize: Math.min(14, horizontalScale(14)) },
  typed: { fontSize: 16 },
  button: {
    position: "absolute",
    right: 0,
    width: HEIGHT,
    height: HEIGHT,
    alignItems: "center",
    justifyContent: "center",
  },
});
