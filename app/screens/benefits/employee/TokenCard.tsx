import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { Barcode } from "@/components/benefits/Barcode";
import { Skeleton } from "@/components/nvl/Skeleton";
import { shared } from "@/screens/benefits/sharedStyles";
import type { EmployeeToken } from "@/services/benefits/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { formatDate } from "@/utils/dates";

const { blue100, lightBlue100 } = colors.palette;

export const CARD_WIDTH = 244;
const CONTENT_WIDTH = 180;
const BARS_HEIGHT = 92;
const LINE = { height: 18, borderRadius: 4 };

export function TokenCard({ token }: { token?: EmployeeToken }) {
  const date = formatDate(token?.fechaToken, "d/M/yyyy");
  const code = token?.numeroToken ?? "";
  return (
    <View style={[shared.card, styles.card]}>
      {token ? (
        <Barcode
          value={token.numeroToken}
          label={translate("employeeDiscountScreen.barcode", { date })}
          maxWidth={CONTENT_WIDTH}
          height={BARS_HEIGHT}
        />
      ) : (
        <View accessible role="progressbar" aria-label={translate("components.loading")}>
          <Skeleton width={CONTENT_WIDTH} height={BARS_HEIGHT} borderRadius={0} />
        </View>
      )}
      <ShareSection
        code={code}
        hiddenCode={code.slice(-4).padStart(code.length, "x")}
        isLoading={!token}
      />
      <ValidUntil dateString={date} isLoading={!token} />
    </View>
  );
}

function ValidUntil({ dateString, isLoading }: { dateString: string; isLoading: boolean }) {
  return (
    <View accessible style={[shared.row, styles.line]}>
      {isLoading ? (
        <Skeleton {...LINE} />
      ) : (
        <>
          <Icon icon="calendar" size={20} color={blue100} />
          <Text tx="employeeDiscountScreen.date" size="xs" style={shared.fill} />
          <Text text={dateString} size="xs" weight="bold" style={shared.dark} />
        </>
      )}
    </View>
  );
}

type ShareProps = { code: string; hiddenCode: string; isLoading: boolean };

function ShareSection({ code, hiddenCode, isLoading }: ShareProps) {
  const [isShown, setIsShown] = useState(false);
  return (
    <View style={styles.number}>
      <Text tx="employeeDiscountScreen.showLabel" size="xs" style={shared.dark} />
      <View style={styles.digits}>
        {isLoading ? (
          <Skeleton {...LINE} />
        ) : (
          <Text
            text={isShown ? code : hiddenCode}
            size="lg"
            weight="bold"
            style={shared.darkBlue}
          />
        )}
      </View>
      <Icon
        icon={isShown ? "view" : "hidden"}
        size={20}
        color={blue100}
        accessibilityLabel={translate(`employeeDiscountScreen.${isShown ? "hide" : "show"}`)}
        disabled={isLoading}
        onPress={() => setIsShown(!isShown)}
        containerStyle={styles.eye}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    alignItems: "center",
    gap: spacing.mediumLarge,
    paddingTop: spacing.extraLarge,
    paddingBottom: spacing.large,
  },
  line: { width: CONTENT_WIDTH, minHeight: 24 },
  number: {
    width: CONTENT_WIDTH,
    padding: spacing.small,
    borderRadius: spacing.extraSmall,
    backgroundColor: lightBlue100,
  },
  digits: { minHeight: 32, justifyContent: "center" },
  eye: { position: "absolute", top: 0, right: 0, padding: spacing.small },
});
