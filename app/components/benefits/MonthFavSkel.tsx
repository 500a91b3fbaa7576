import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";

const CORNER = 30;

export function MonthFavSkel() {
  return (
    <View style={styles.box}>
      <Skeleton height={100} borderRadius={CORNER} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: "90%",
    alignSelf: "center",
    marginTop: 30,
    borderRadius: CORNER,
    backgroundColor: colors.palette.grey100,
  },
});
