import { expect, test } from "vitest";
import { forgetOthers } from "@/platform/webView/forgetOthers";

test("a page keeps its storage until the next logout", () => {
  const page = { cookie: "" };
  const kept = new Map<string, string>();
  const open = () => new Function("document", "localStorage", forgetOthers)(page, kept);

  kept.set("chat", "Soy Graciela");
  open();
  expect([...kept]).toEqual([]);

  kept.set("chat", "Soy Mariana");
  open();
  expect(kept.get("chat")).toBe("Soy Mariana");

  page.cookie = "";
  open();
  expect([...kept]).toEqual([]);
});
