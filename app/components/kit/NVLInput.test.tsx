import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import type { ComponentProps } from "react";
import { useForm } from "react-hook-form";
import { afterEach, expect, it, vi } from "vitest";
import { NVLInput } from "@/components/kit/NVLInput";

type Values = { dni: string | null };
type Input = ComponentProps<typeof NVLInput<Values, "dni">>;

const submit = vi.fn();

function Form(input: Omit<Input, "control" | "name">) {
  const { control, handleSubmit } = useForm<Values>({ defaultValues: { dni: null } });
  return (
    <form onSubmit={handleSubmit(submit)}>
      <NVLInput
        control={control}
        name="dni"
        placeholderTx="loginScreen.DNIPlaceholder"
        {...input}
      />
      <button type="submit" aria-label="Listo" />
    </form>
  );
}

afterEach(() => {
  cleanup();
  submit.mockReset();
});

const field = () => screen.getByRole("textbox", { name: "DNI" });
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const send = () => fireEvent.click(screen.getByRole("button", { name: "Listo" }));

it("turns its placeholder into the label while it has the focus", () => {
  render(<Form />);
  expect(screen.queryByText("DNI")).toBeNull();
  fireEvent.focus(field());
  expect(screen.getByText("DNI")).toBeTruthy();
  expect(field().getAttribute("placeholder")).toBeFalsy();
  fireEvent.blur(field());
  expect(screen.queryByText("DNI")).toBeNull();
  expect(field().getAttribute("placeholder")).toBe("DNI");
});

it.each([
  [
    "the key's text",
    { errorMessageTx: "loginScreen.errorDNI", errorMessage: "Otro" },
    "DNI Incorrecto",
  ],
  ["the literal", { errorMessage: "Faltan números" }, "Faltan números"],
] as const)("shows %s for an invalid field and keeps what was typed", async (_, input, message) => {
  render(<Form isRequired pattern={/^\d{7,8}$/} {...input} />);
  type("123");
  send();
  await screen.findByText(message);
  expect(field()).toHaveProperty("value", "123");
  expect(submit).not.toHaveBeenCalled();

  type("12345678");
  send();
  await vi.waitFor(() => expect(screen.queryByText(message)).toBeNull());
  await vi.waitFor(() => expect(submit.mock.calls[0]?.[0]).toEqual({ dni: "12345678" }));
});

it("still refuses an invalid field when it hides errors", async () => {
  render(<Form isRequired errorMessage="Falta" showError={false} />);
  send();
  await vi.waitFor(() => expect(document.activeElement).toBe(field()));
  expect(screen.queryByText("Falta")).toBeNull();
  expect(submit).not.toHaveBeenCalled();
});
