import { act, renderHook } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { useModalNotificationListAdd } from "@/components/lists/useModalNotificationListAdd";

const sent = vi.hoisted(() => ({ dispatch: vi.fn() }));
vi.mock("@/store/hooks", () => ({ useAppDispatch: () => sent.dispatch }));
vi.mock("@/components/lists/ModalInviteToListPresets", () => ({ ModalInviteToListPresets: {} }));
vi.mock("@/store/lists/members.thunks", () => ({
  acceptInvitation: (id: string) => `accept ${id}`,
  rejectInvitation: (id: string) => `reject ${id}`,
}));

beforeEach(() => void sent.dispatch.mockReset().mockResolvedValue({ data: null, error: null }));

const ACCEPT = "getAcceptButtonAction";
const CANCEL = "getCancelButtonAction";

test.each([
  { presses: [ACCEPT], failures: 0, sends: ["accept 7"], ends: "accepted" },
  { presses: [CANCEL], failures: 0, sends: ["reject 7"], ends: "closed" },
  { presses: [CANCEL], failures: 1, sends: ["reject 7"], ends: "error" },
  { presses: [CANCEL, ACCEPT], failures: 1, sends: ["reject 7", "reject 7"], ends: "closed" },
  { presses: [ACCEPT, CANCEL], failures: 1, sends: ["accept 7"], ends: "default" },
] as const)("$presses with $failures failures", async ({ presses, failures, sends, ends }) => {
  for (let i = 0; i < failures; i++) sent.dispatch.mockResolvedValueOnce({ error: "server" });
  let end = "";
  const { result } = renderHook(() =>
    useModalNotificationListAdd({
      invitation: { id: "7", name: "Graciela" },
      onAccept: () => (end = "accepted"),
      onClose: () => (end = "closed"),
    }),
  );
  for (const press of presses) await act(async () => result.current[press]()());
  expect(sent.dispatch.mock.calls.flat()).toEqual(sends);
  expect(end || result.current.step).toBe(ends);
});
