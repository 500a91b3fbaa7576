import { render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Icon } from "@/components/base/Icon";
import { iconRegistry, toIconName } from "@/components/base/iconRegistry";

vi.mock("@/components/base/IconDrawing", () => ({ IconDrawing: () => null }));

it("takes a server's name only when it is spelled as in the registry", () => {
  expect(toIconName("caretLeft")).toBe("caretLeft");
  for (const name of ["CaretLeft", "caretleft", "", "constructor", "toString"]) {
    expect(toIconName(name)).toBeUndefined();
  }
});

it("has one image for each pair of names that mean the same", () => {
  expect(iconRegistry.back).toBe(iconRegistry.caretLeft);
  expect(iconRegistry.map).toBe(iconRegistry.branch);
  expect(iconRegistry.store_big).toBe(iconRegistry.marketplaceStore);
});

it("is a control only when it can be pressed", () => {
  const { container, rerender } = render(<Icon icon="bell" accessibilityLabel="Avisos" />);
  expect(screen.queryByRole("button")).toBeNull();
  rerender(<Icon icon="bell" accessibilityLabel="Avisos" onPress={() => {}} />);
  expect(screen.getByRole("button", { name: "Avisos" })).toBeTruthy();
  rerender(<Icon icon={undefined} accessibilityLabel="Avisos" onPress={() => {}} />);
  expect(container.childElementCount).toBe(0);
});
