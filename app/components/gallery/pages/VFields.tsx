import { useForm } from "react-hook-form";
import { StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { CustomButton } from "@/components/kit/CustomButton";
import { CustomVFormInput } from "@/components/kit/CustomVFormInput";
import { CustomVStyledText } from "@/components/kit/CustomVStyledText";
import { FormInput } from "@/components/kit/FormInput";
import { InfoMessageCard } from "@/components/kit/InfoMessageCard";
import { NVLInput } from "@/components/kit/NVLInput";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

const initialValues = {
  dni: "",
  age: "",
  comment: "",
  list: "",
  street: "",
  number: "1234",
  province: "Buenos Aires",
  floor: "",
};

export function VFields() {
  const { control, handleSubmit, formState } = useForm({ defaultValues: initialValues });
  return (
    <>
      <NVLInput
        control={control}
        name="dni"
        isRequired
        pattern={/^\d{7,8}$/}
        placeholderTx="loginScreen.DNIPlaceholder"
        errorMessage="Ingresá un DNI de 7 u 8 números"
        keyboardType="numeric"
      />
      <NVLInput
        control={control}
        name="age"
        label="Edad, de 18 a 99"
        minNumber={18}
        maxNumber={99}
        errorMessage="Tiene que ser un número de 18 a 99"
        errorMessageStyle={{ color: colors.error }}
      />
      <NVLInput
        control={control}
        name="comment"
        label="Comentario"
        maxCount={250}
        multiline
        inputWrapperStyle={{ height: 120 }}
      />
      <FormInput
        control={control}
        name="list"
        label="Nombre de la lista"
        isRequired
        errorMessage="Falta el nombre"
      />
      <CustomVFormInput
        control={control}
        name="street"
        label="Calle"
        placeholder="Av. del Libertador"
        rules={{ required: "Ingresá la calle" }}
        error={formState.errors.street}
      />
      <CustomVFormInput
        control={control}
        name="number"
        label="Número"
        keyboardType="numeric"
        rules={{ maxLength: { value: 5, message: "Hasta 5 números" } }}
        error={formState.errors.number}
      />
      <CustomVFormInput control={control} name="province" label="Provincia" editable={false} />
      <CustomVFormInput control={control} name="floor" label="Piso" prefilled />
      <CustomButton title="Validar" onPress={handleSubmit(() => {})} />

      <CustomVStyledText
        text="Podés comprar <custom>Hogar y Electro.</custom>"
        style={typography.styles.bodyM()}
        customStyle={styles.bold}
      />
      <CustomVStyledText
        text={translate("pdp.returnPolicyModalText")}
        style={typography.styles.bodyS()}
        customParagraph={[
          { tag: "custom", customStyle: styles.bold },
          { tag: "customLink", customStyle: styles.link, onPress: (text) => alert(text) },
        ]}
      />
      <InfoMessageCard description="Recordá que si ya canjeaste este cupón, no lo vas a poder usar una segunda vez." />
      <InfoMessageCard titleTx={null} title="Otro título" icon="warning" description="Corta." />
      <Text preset="bold" text="Fin" />
    </>
  );
}

const styles = StyleSheet.create({
  bold: { fontFamily: typography.primary.bold },
  link: { color: colors.palette.blue100, textDecorationLine: "underline" },
});
