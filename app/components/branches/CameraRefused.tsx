import { ScrollView, StyleSheet } from "react-native";
import { EmptyState } from "@/components/base/EmptyState";
import { openAppSettings } from "@/platform/appSettings";
import { spacing } from "@/theme/spacing";

/** In place of a camera that the user has not allowed. */
export function CameraRefused({ onTypeCode }: { onTypeCode?: () => void }) {
  return (
    <ScrollView contentContainerStyle={styles.room}>
      <EmptyState
        preset="branchesPermissionsRequired"
        contentTx="scannerScreen.cameraRefused"
        buttonTx="chatBoxScreen.geolocation.promptAccept"
        buttonOnPress={openAppSettings}
        secondaryButtonTx={onTypeCode && "scannerScreen.scannerOption"}
        secondaryButtonOnPress={onTypeCode}
        style={styles.page}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, justifyContent: "center", paddingVertical: spacing.medium },
  page: { width: "100%" },
});
