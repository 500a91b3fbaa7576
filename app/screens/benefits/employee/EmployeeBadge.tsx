import { StyleSheet } from "react-native";
import { Icon } from "@/components/base/Icon";
import { colors } from "@/theme/colors";

const { blue100, neutral100, red100 } = colors.palette;

export function EmployeeBadge({ isPlain = false }: { isPlain?: boolean }) {
  return (
    <Icon
      icon="employee"
      color={isPlain ? blue100 : neutral100}
      containerStyle={[styles.room, !isPlain && styles.disc]}
    />
  );
}

const styles = StyleSheet.create({
  room: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  disc: { borderRadius: 20, backgroundColor: red100 },
});
