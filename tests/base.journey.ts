import { expect, test } from "vitest";
import { openApp } from "./shared/app";

test("a floating notice leaves by itself, and each showing has its full time", async () => {
  const page = await openApp({ path: "/galeria/FloatingNotice" });
  const notice = page.getByRole("alert");
  const show = page.getByRole("button", { name: "Información" });
  await show.waitFor();
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);

  await show.click();
  await page.clock.runFor(2000);
  await page.getByRole("button", { name: "Cerrar" }).click();
  expect(await notice.count()).toBe(0);

  await show.click();
  await page.clock.runFor(2900);
  expect(await notice.count()).toBe(1);
  await page.clock.runFor(200);
  expect(await notice.count()).toBe(0);
  await page.getByText("Cerrados: 2").waitFor();
});

test("a screen with the preset auto scrolls only while its content does not fit", async () => {
  const page = await openApp({ path: "/galeria/ScreenFrame" });
  const overflow = () =>
    page.getByTestId("screen-auto").evaluate((view) => getComputedStyle(view).overflowY);
  await page.getByText("auto 2", { exact: true }).waitFor();
  await expect.poll(overflow).toBe("hidden");
  await page.getByRole("button", { name: "Más renglones" }).click();
  await expect.poll(overflow).toBe("auto");
});

test("screen readers hear of a picture only when it says something", async () => {
  const welcome = await openApp();
  await welcome.getByRole("img", { name: "Norvale" }).waitFor();
  expect(await welcome.getByRole("img").count()).toBe(1);

  const icons = await openApp({ path: "/galeria/Icons" });
  await icons.getByText("caretLeft").waitFor();
  expect(await icons.getByRole("img").count()).toBe(0);
});
