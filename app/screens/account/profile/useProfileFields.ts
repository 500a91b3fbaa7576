import { Constants } from "@/config/constants/Constants";
import { useUser } from "@/store/account/useUser";

export function useProfileFields() {
  const { user, isValidEntry, isFieldForUpdate, isFieldForValidate } = useUser();
  const getSortedUserFields = Object.entries(user ?? {})
    .flatMap(([key, value]) =>
      isValidEntry(key) && value !== undefined ? { key, value: String(value || "") } : [],
    )
    .sort((one, other) => priorityOf(one.key) - priorityOf(other.key));

  return {
    getSortedUserFields,
    isFieldForValidate,
    isFieldDisabled: (key: string) => key !== "ecomm_email" && !isFieldForUpdate(key),
  };
}

function priorityOf(wanted: string) {
  return Constants.PROFILE_FIELD_PRIORITIES.find(({ key }) => key === wanted)?.priority ?? 99;
}
