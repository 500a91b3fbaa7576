import { afterEach, expect, it, vi } from "vitest";
import { links } from "@/platform/links";
import { openAddress } from "@/utils/openAddress";

const open = vi.spyOn(links, "open").mockResolvedValue();
const warn = vi.spyOn(console, "warn").mockImplementation(() => {});

afterEach(() => vi.clearAllMocks());

it.each([
  "https://norvale.example/ofertas?a=1",
  "HTTP://norvale.example",
  "tel:08005550199",
  "mailto:consultas@norvale.example",
  "whatsapp://send?text=hola",
  "itms-apps://apps.example/norvale",
  "mercadopago://checkout/1",
  "meli://checkout/1",
  "intent://checkout#Intent;scheme=mercadopago;end",
  "tarjetanorvale://",
])("hands %s to the phone", async (address) => {
  await openAddress(` ${address}\n`);
  expect(open).toHaveBeenCalledExactlyOnceWith(address);
});

it.each([
  "javascript:alert(1)",
  " JavaScript:alert(1)",
  "java\nscript:alert(1)",
  "data:text/html,<script>",
  "file:///data/secret",
  "content://contacts/1",
  "com.norvale.app://mis-tickets",
  "httpx://norvale.example",
  "//norvale.example",
  "norvale.example",
  "",
])("refuses %j without telling the address to the log", async (address) => {
  await expect(openAddress(address)).rejects.toThrow();
  expect(open).not.toHaveBeenCalled();
  expect(warn).toHaveBeenCalledOnce();
  if (address.trim()) expect(warn.mock.calls.flat()).not.toContain(address);
});

it("fails when nothing on the phone takes the address", async () => {
  open.mockRejectedValueOnce(new Error("No activity found"));
  await expect(openAddress("whatsapp://send")).rejects.toThrow("No activity found");
});
