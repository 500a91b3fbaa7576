import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, it, vi } from "vitest";
import { CustomIcon } from "@/components/nvl/cards/CustomIcon";

vi.mock("@/components/base/Icon", () => ({
  Icon: ({ icon }: { icon: string }) => <i data-testid={icon} />,
}));
vi.mock("@/components/base/AnimatedIcon", () => ({}));

afterEach(cleanup);

it.each([
  { who: "a guest", disabled: true, isAuth: false, isLocked: true, hasTag: false, presses: 0 },
  {
    who: "a signed-in user",
    disabled: false,
    isAuth: true,
    isLocked: false,
    hasTag: true,
    presses: 1,
  },
  {
    who: "a user it is off for",
    disabled: true,
    isAuth: true,
    isLocked: false,
    hasTag: true,
    presses: 0,
  },
])("shows $who the fitting tile", ({ disabled, isAuth, isLocked, hasTag, presses }) => {
  const onPress = vi.fn();
  render(
    <CustomIcon
      icon="coupon_big"
      title="Cupones"
      tag
      tagName="Nuevo"
      {...{ disabled, isAuth, onPress }}
    />,
  );
  fireEvent.click(screen.getByRole("button", { name: /Cupones/ }));
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(screen.queryByTestId("lock") !== null).toBe(isLocked);
  expect(screen.queryByText("Nuevo") !== null).toBe(hasTag);
});
