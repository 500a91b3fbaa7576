import { expect, test, vi } from "vitest";
import { saveTicket } from "@/screens/account/tickets/ticketFile";

const phone = vi.hoisted(() => ({ phoneOS: "android", device: { androidApiLevel: 0 } }));
const files = vi.hoisted(() => ({
  share: vi.fn(),
  download: vi.fn(),
  requestWritePermission: vi.fn(),
}));
vi.mock("@/platform/device", () => phone);
vi.mock("@/platform/files", () => ({ files }));

const fails = () => Promise.reject(new Error("No room"));
const gives = (answer?: unknown) => () => Promise.resolve(answer);

test.each([
  [29, gives(true), gives(), "downloadSuccess", 1],
  [29, gives(false), gives(), "permissionsRequired", 0],
  [29, fails, gives(), null, 0],
  [30, gives(false), gives(), "downloadSuccess", 1],
  [30, gives(false), fails, "downloadFail", 1],
])("Android at API level %i, case %#", async (level, ask, write, dialog, writes) => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  Object.assign(phone, { phoneOS: "android", device: { androidApiLevel: level } });
  files.requestWritePermission.mockImplementation(ask);
  files.download.mockReset().mockImplementation(write);
  expect(await saveTicket("data:,")).toBe(dialog);
  expect(files.download).toHaveBeenCalledTimes(writes);
});

test.each([
  ["completed", "downloadSuccess"],
  ["dismissed", "downloadFail"],
])("an iPhone saves by its share sheet: %s", async (end, dialog) => {
  Object.assign(phone, { phoneOS: "ios", device: { androidApiLevel: 0 } });
  files.share.mockResolvedValue(end);
  expect(await saveTicket("data:,")).toBe(dialog);
});
