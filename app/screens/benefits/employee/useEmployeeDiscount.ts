import { Constants } from "@/config/constants/Constants";
import { navigate } from "@/routes/ref";
import type { Beneficiary } from "@/services/benefits/types";
import { setEmployeeSelected } from "@/store/benefits/employeeDiscount";
import { employeeDiscountSucursalesSelector } from "@/store/benefits/employeeDiscountSucursales";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

const employeeSkeletonList: Beneficiary[] = [1, 2, 3].map((id) => ({ id, name: "", dni: "" }));

export function useEmployeeDiscount() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(employeeDiscountSucursalesSelector);

  function onPressEmployeeDiscountItem(account: Beneficiary) {
    dispatch(setEmployeeSelected(account));
    navigate("EmployeeDiscountScreen");
  }

  function onPressAdministration() {
    const uriWeb = Constants.EMPLOYEE_BENEFICIARY_ADMINISTRATION;
    navigate("WebViewScreen", {
      webViewTitle: "employeeDiscountListScreen.administrationLabel",
      uriWeb,
    });
  }

  return { ...state, employeeSkeletonList, onPressEmployeeDiscountItem, onPressAdministration };
}
