import { useState } from "react";
import { Icon } from "@/components/base/Icon";
import { TextField, type TextFieldAccessoryProps } from "@/components/base/TextField";
import { Toggle } from "@/components/base/Toggle";
import { colors } from "@/theme/colors";

const variants = ["checkbox", "radio", "switch"] as const;

export function FieldsAndToggles() {
  return (
    <>
      <Fields />
      <Toggles />
    </>
  );
}

function Fields() {
  const [text, setText] = useState("");
  const field = { value: text, onChangeText: setText };
  return (
    <>
      <TextField {...field} label="Nombre" placeholder="Como figura en tu DNI" helper="Ayuda" />
      <TextField {...field} label="Con error" status="error" helper="Falta este dato" />
      <TextField label="Desactivado" status="disabled" value="No se puede cambiar" />
      <TextField
        {...field}
        placeholder="Con accesorios"
        LeftAccessory={Lens}
        RightAccessory={Lens}
      />
      <TextField
        {...field}
        label="Con contador"
        count={text.length}
        maxCount={250}
        maxLength={250}
      />
      <TextField
        {...field}
        multiline
        numberOfLines={4}
        label="Hasta 250 caracteres"
        counterPosition="below"
        count={text.length}
        maxCount={250}
        helpers={[
          { tx: "stepper.after" },
          { tx: "stepper.agreed", style: { color: colors.palette.blue100 } },
        ]}
      />
    </>
  );
}

function Toggles() {
  const [value, setValue] = useState(true);
  const change = { value, onValueChange: setValue };
  return variants
    .map((variant) => (
      <Toggle
        key={variant}
        {...change}
        variant={variant}
        label={variant}
        helper="Una línea de ayuda"
      />
    ))
    .concat(
      variants.map((variant) => (
        <Toggle
          key={`${variant} error`}
          {...change}
          variant={variant}
          status="error"
          label="Con error"
        />
      )),
      variants.map((variant) => (
        <Toggle
          key={`${variant} disabled`}
          {...change}
          variant={variant}
          disabled
          label="Desactivado"
        />
      )),
      <Toggle
        key="left"
        {...change}
        labelPosition="left"
        label="Un texto largo a la izquierda que ocupa más de un renglón"
      />,
      <Toggle key="custom" {...change} customStyle label="Con el tilde azul" />,
      <Toggle
        key="text"
        {...change}
        variant="switch"
        switchAccessibilityMode="text"
        label="Con marca"
      />,
      <Toggle
        key="icon"
        {...change}
        variant="switch"
        switchAccessibilityMode="icon"
        label="Con ícono"
      />,
    );
}

function Lens({ style }: TextFieldAccessoryProps) {
  return <Icon icon="search" size={20} containerStyle={style} />;
}
