import { useForm, useWatch } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import type { TextFieldAccessoryProps } from "@/components/base/TextField";
import { NVLInput } from "@/components/kit/NVLInput";
import { Spinner } from "@/components/kit/Spinner";
import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { NVLButton } from "@/components/nvl/NVLButton";
import { Constants } from "@/config/constants/Constants";
import { PasswordField } from "@/screens/core/PasswordField";
import type { useLoginDNI } from "@/screens/core/useLoginDNI";
import { useLoginErrors } from "@/screens/core/useLoginErrors";
import { WaveBackground } from "@/screens/core/WaveBackground";
import type { LoginValues } from "@/store/core/login.thunks";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { eightChars, withoutSeparators } from "@/utils/formPatterns";
import { openOutside } from "@/utils/openLink";
import { useFormValidation } from "@/utils/useFormValidation";

const { blue100 } = colors.palette;

export function LoginForm({ login }: { login: ReturnType<typeof useLoginDNI> }) {
  const { showModal, hideModal } = useModal();
  const { control, handleSubmit, setFocus } = useForm<LoginValues>({
    defaultValues: { dni: "", password: "" },
  });
  const isFilledIn = useFormValidation(useWatch({ control }));
  const submit = handleSubmit(login.loginUser);
  useLoginErrors(login, setFocus);

  function recoverPassword() {
    showModal(
      <Modal
        preset="password"
        mainOnPress={() => openOutside(Constants.URI_PASSWORD)}
        secondaryOnPress={hideModal}
        onClose={hideModal}
      />,
    );
  }

  return (
    <>
      <View style={styles.fields}>
        <NVLInput
          control={control}
          name="dni"
          isRequired
          pattern={eightChars}
          clean={withoutSeparators}
          placeholderTx="loginScreen.DNIPlaceholder"
          errorMessageTx="loginScreen.errorDNI"
          errorMessageStyle={styles.error}
          keyboardType="numeric"
          autoComplete="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus("password")}
          LeftAccessory={UserIcon}
        />
        <PasswordField
          control={control}
          isHidden={login.isAuthPasswordHidden}
          setIsHidden={login.setIsAuthPasswordHidden}
          onSubmitEditing={() => submit()}
        />
        <NVLButton preset="ghost" tx="loginScreen.forgotPassword" onPress={recoverPassword} />
      </View>
      <View style={styles.entry}>
        <WaveBackground />
        {login.isLoginLoading ? (
          <Spinner inline label={translate("loginScreen.signIn")} style={styles.spinner} />
        ) : (
          <NVLButton tx="loginScreen.signIn" disabled={!isFilledIn} onPress={() => submit()} />
        )}
      </View>
    </>
  );
}

function UserIcon({ style }: TextFieldAccessoryProps) {
  return <Icon icon="user" size={20} color={blue100} containerStyle={[style, styles.icon]} />;
}

const styles = StyleSheet.create({
  fields: { width: "85%", alignSelf: "center", gap: spacing.tiny },
  error: { color: colors.error },
  icon: { height: "100%" },
  entry: { paddingTop: spacing.massive },
  /** As high as the button that the spinner replaces, so that nothing moves. */
  spinner: { height: 48 },
});
