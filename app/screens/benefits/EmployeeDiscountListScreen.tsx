import { useLayoutEffect } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { Spinner } from "@/components/kit/Spinner";
import { Skeleton } from "@/components/nvl/Skeleton";
import { Constants } from "@/config/constants/Constants";
import type { AppNavigation } from "@/navigation/params";
import { EmployeeBadge } from "@/screens/benefits/employee/EmployeeBadge";
import { EmployeeFrame, EmptyEmployeeFrame } from "@/screens/benefits/employee/EmployeeFrame";
import { shared } from "@/screens/benefits/sharedStyles";
import type { Beneficiary } from "@/services/benefits/types";
import { setEmployeeSelected } from "@/store/benefits/employeeDiscount";
import { setEmployeeListAction } from "@/store/benefits/employeeDiscount.thunks";
import { employeeDiscountSucursalesSelector } from "@/store/benefits/employeeDiscountSucursales";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const ADMINISTRATION = "employeeDiscountListScreen.administrationLabel";

/** The accounts whose discount the user may use. */
export function EmployeeDiscountListScreen({ navigation }: { navigation: AppNavigation }) {
  const dispatch = useAppDispatch();
  const { employeeList, isLoadingEmployeeDiscount, isActualEmployee, error } = useAppSelector(
    employeeDiscountSucursalesSelector,
  );
  useLayoutEffect(() => void dispatch(setEmployeeListAction()), [dispatch]);

  function onPressEmployeeDiscountItem(account: Beneficiary) {
    dispatch(setEmployeeSelected(account));
    navigation.navigate("EmployeeDiscountScreen");
  }

  function onPressAdministration() {
    const uriWeb = Constants.EMPLOYEE_BENEFICIARY_ADMINISTRATION;
    navigation.navigate("WebViewScreen", { webViewTitle: ADMINISTRATION, uriWeb });
  }

  if (!isLoadingEmployeeDiscount && employeeList.length === 0) {
    const retry = () => dispatch(setEmployeeListAction());
    return <EmptyEmployeeFrame preset={error ? "error" : "empty"} onRetry={retry} />;
  }
  return (
    <EmployeeFrame titleTx="employeeDiscountListScreen.title">
      {isLoadingEmployeeDiscount ? (
        [1, 2, 3].map((place) => <SkeletonEmployeeDiscount key={place} />)
      ) : (
        <>
          {isActualEmployee && (
            <EmployeeDiscountItem
              isAdministration
              name={translate(ADMINISTRATION)}
              onPress={onPressAdministration}
            />
          )}
          {employeeList.map((account) => (
            <EmployeeDiscountItem
              key={account.id}
              name={account.name}
              onPress={() => onPressEmployeeDiscountItem(account)}
            />
          ))}
        </>
      )}
    </EmployeeFrame>
  );
}

type ItemProps = { name: string; isAdministration?: boolean; onPress: () => void };

function EmployeeDiscountItem({ name, isAdministration = false, onPress }: ItemProps) {
  const color = isAdministration ? colors.palette.blue100 : colors.palette.grey900;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.row, isAdministration && styles.apart]}
    >
      <EmployeeBadge isPlain={isAdministration} />
      <Text text={name} weight="medium" style={[shared.fill, { color }]} />
      <Icon icon="caretRight" size={16} color={color} />
    </TouchableOpacity>
  );
}

function SkeletonEmployeeDiscount() {
  return (
    <View style={styles.row}>
      <Spinner inline size="small" style={styles.spinner} />
      <View style={styles.bars}>
        <Skeleton height={13} />
        <Skeleton height={13} width="85%" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...shared.card,
    ...shared.row,
    ...shared.inset,
    gap: spacing.small,
    padding: spacing.small,
  },
  apart: { marginBottom: spacing.extraSmall },
  spinner: { width: 40, height: 40 },
  bars: { flex: 1, gap: spacing.extraSmall },
});
