import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { useSafeAreaInsetsStyle } from "@/components/base/useSafeAreaInsetsStyle";
import { Spinner } from "@/components/kit/Spinner";
import { useDialogName } from "@/components/kit/useDialogName";
import { useOnClosed } from "@/components/kit/useOnClosed";
import { NVLButton } from "@/components/nvl/NVLButton";
import { InfoImageCard } from "@/screens/account/deletion/InfoImageCard";
import { pageStyles } from "@/screens/account/pageStyles";
import { useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const FILED = {
  imageSource: require("@/assets/images/ResultSuccess.svg"),
  titleTx: "deleteAccountScreen.deleteAccountSuccess",
  descriptionTx: "deleteAccountScreen.deleteAccountSuccessDesc",
} as const;

const FAILED = {
  imageSource: require("@/assets/images/ErrorEmptyState.svg"),
  titleTx: "common.somethingWentWrong",
  descriptionTx: "common.pleaseTryLater",
} as const;

export function DeletionResult({ isFiled, onFinish }: { isFiled: boolean; onFinish: () => void }) {
  const insets = useSafeAreaInsetsStyle(["top", "bottom"]);
  const isLoggingOut = useAppSelector((state) => state.auth.isLoggingOut);
  const card = isFiled ? FILED : FAILED;
  useDialogName(translate(card.titleTx));
  // Once the deletion is filed, the user is logged out however the dialog closes.
  useOnClosed(() => isFiled && onFinish());

  return (
    <View style={[styles.page, insets]}>
      <View style={styles.content}>
        <Text
          accessibilityRole="header"
          weight="bold"
          tx="deleteAccountScreen.deleteAccount"
          style={pageStyles.blue}
        />
        <InfoImageCard {...card} />
        {isLoggingOut ? (
          <Spinner inline style={styles.wait} />
        ) : (
          <NVLButton
            tx="deleteAccountScreen.deleteAccountFinish"
            onPress={onFinish}
            style={pageStyles.wide}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, padding: spacing.large, gap: spacing.large },
  wait: { height: spacing.huge },
});
