import { ProfileField } from "@/screens/account/profile/ProfileField";
import { useProfileFields } from "@/screens/account/profile/useProfileFields";
import type { ProfileKey } from "@/store/account/useUser";
import type { TextKey } from "@/texts/translate";

type Props = {
  onFieldPress: (key: ProfileKey) => void;
  getEntryText: (key: ProfileKey) => TextKey;
};

export function ProfileFieldsList({ onFieldPress, getEntryText }: Props) {
  const { getSortedUserFields, isFieldDisabled, isFieldForValidate } = useProfileFields();
  return getSortedUserFields.map(({ key, value }) => (
    <ProfileField
      key={key}
      fieldKey={key}
      fieldValue={value}
      labelTx={getEntryText(key)}
      isDisabled={isFieldDisabled(key)}
      isForValidate={isFieldForValidate(key)}
      onPress={onFieldPress}
    />
  ));
}
