import type { Page } from "playwright-core";

export const countEvents = (page: Page, name: string) =>
  page.evaluate<number>(`norvaleTest.events.filter(({ name }) => name === "${name}").length`);
