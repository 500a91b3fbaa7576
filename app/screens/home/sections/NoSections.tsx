import { StyleSheet } from "react-native";
import { EmptyState } from "@/components/base/EmptyState";
import { refreshHome } from "@/store/home/homeLoading.thunks";
import { useAppDispatch } from "@/store/hooks";
import { spacing } from "@/theme/spacing";

/** The way on when the back end has not told which sections there are. */
export function NoSections() {
  const dispatch = useAppDispatch();
  return (
    <EmptyState
      preset="error"
      contentTx="genericErrorText.description"
      buttonTx="errorVScreen.errorTryAgain"
      buttonOnPress={() => dispatch(refreshHome())}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", paddingVertical: spacing.large },
});
