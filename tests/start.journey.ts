import { expect, test } from "vitest";
import { calls, chooseScenario, next } from "../sandbox/control";
import { openApp } from "./shared/app";

test("a cold start asks for flags and version and shows the first screen", async () => {
  const page = await openApp();
  await page.getByText("Welcome").first().waitFor();
  const asked = calls().map(({ path }) => path);
  expect(asked).toContain("/backend/app/feature-flags");
  expect(asked).toContain("/backend/app/check_version");
});
void chooseScenario;
void next;
