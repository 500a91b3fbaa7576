import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { TabSelector } from "@/components/kit/TabSelector";

vi.mock("@/components/base/Icon", () => ({ Icon: () => null }));

const onTabChange = vi.fn();
const tabs = [
  { key: "food", title: "Supermercado", count: 0 },
  { key: "home", title: "Hogar", disabled: true, tooltipText: "Sin envíos a tu zona" },
  { key: "sellers", title: "Otros", disabled: true, tooltipText: "Muy pronto" },
  { key: "none", title: "Nada", disabled: true },
];

beforeEach(() => {
  vi.useFakeTimers();
  render(<TabSelector tabs={tabs} onTabChange={onTabChange} />);
});

afterEach(() => {
  cleanup();
  onTabChange.mockReset();
  vi.useRealTimers();
});

const press = (name: RegExp) => fireEvent.click(screen.getByRole("tab", { name }));
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));
const bubble = () => screen.queryByRole("alert")?.textContent;
const chosen = () => screen.getByRole("tab", { selected: true }).textContent;

it("tells of every choice of an enabled tab, the same one again too", () => {
  press(/Supermercado/);
  expect(onTabChange).toHaveBeenCalledExactlyOnceWith(0);
  expect(chosen()).toBe("Supermercado0");
});

it("explains the disabled tab that was pressed last for five seconds", () => {
  press(/Hogar/);
  expect(bubble()).toBe("Sin envíos a tu zona");
  pass(2000);
  press(/Otros/);
  expect(bubble()).toBe("Muy pronto");
  pass(4999);
  expect(bubble()).toBe("Muy pronto");
  pass(1);
  expect(bubble()).toBeUndefined();

  press(/Nada/);
  expect(bubble()).toBeUndefined();
  expect(onTabChange).not.toHaveBeenCalled();
  expect(chosen()).toBe("Supermercado0");
});
