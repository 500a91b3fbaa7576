import { expect, test } from "vitest";
import { getAddressDisplayName } from "@/services/delivery/addressNames";

test.each([
  ["1234567890", true],
  ["123456789", false],
  ["ab".repeat(16), true],
  ["ab".repeat(12), false],
  ["az".repeat(12), true],
  ["casa-de-mis-abuelos-en-el-campo", false],
])("%s is a machine's name: %s", (name, isId) => {
  expect(getAddressDisplayName(name, "Mitre", "500")).toBe(isId ? "Mitre 500" : name);
});
