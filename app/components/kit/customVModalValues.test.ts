import { expect, test } from "vitest";
import { customVModalValues } from "@/components/kit/customVModalValues";

const preset = {
  titleText: "¿Eliminar?",
  mainButtonText: "Eliminar",
  mainButtonType: "primary",
  secondaryButtonText: "Cancelar",
  secondaryButtonType: "textOnly",
} as const;

test.each([
  ["no value of its own", {}, preset],
  ["an empty title", { titleText: "" }, preset],
  ["another second button", { secondaryButtonText: "Volver" }, { secondaryButtonText: "Volver" }],
  ["no second button", { secondaryButtonText: null }, { secondaryButtonText: null }],
  ["an empty second button", { secondaryButtonText: "" }, { secondaryButtonText: "" }],
])("a dialog with %s", (_, own, expected) => {
  expect(customVModalValues(own, preset)).toMatchObject({ ...preset, ...expected });
});
