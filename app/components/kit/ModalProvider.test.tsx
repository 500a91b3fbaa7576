import { act, cleanup, fireEvent, renderHook, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach, expect, test, vi } from "vitest";
import type { ModalFrame } from "@/components/kit/ModalFrame";
import { ModalProvider } from "@/components/kit/ModalProvider";
import { useModal } from "@/components/kit/useModal";
import { testPage } from "@/platform/testPage";

vi.mock("@/components/kit/toasts", () => ({ showGenericErrorToast: vi.fn() }));
vi.mock("@/components/kit/ModalFrame", () => ({
  ModalFrame: ({ content, onBackdropPress }: Parameters<typeof ModalFrame>[0]) => (
    <>
      {content}
      <button type="button" aria-label="backdrop" onClick={onBackdropPress} />
    </>
  ),
}));

type Props = { children: ReactNode };

function Broken(): ReactNode {
  throw new Error("no price");
}

const OpenHost = ({ children }: Props) => (
  <ModalProvider modalBlock={false}>{children}</ModalProvider>
);
const BlockedHost = ({ children }: Props) => <ModalProvider modalBlock>{children}</ModalProvider>;

afterEach(cleanup);

const pressBackdrop = () => fireEvent.click(screen.getByLabelText("backdrop"));

test("a dialog's own settings end with it", () => {
  const { result } = renderHook(useModal, { wrapper: OpenHost });
  const { showModal, hideModal } = result.current;
  const onBackdropPress = vi.fn();
  act(() => showModal("first", { onBackdropPress }));
  pressBackdrop();
  expect(onBackdropPress).toHaveBeenCalledOnce();
  screen.getByText("first");

  act(() => hideModal());
  act(() => showModal("second"));
  pressBackdrop();
  expect(onBackdropPress).toHaveBeenCalledOnce();
  expect(screen.queryByText("second")).toBeNull();
});

test("a blocked host keeps its dialog, unless the dialog decides itself", () => {
  const { result } = renderHook(useModal, { wrapper: BlockedHost });
  act(() => result.current.showModal("update"));
  pressBackdrop();
  screen.getByText("update");

  const onBackdropPress = vi.fn();
  act(() => result.current.showModal("survey", { onBackdropPress }));
  pressBackdrop();
  expect(onBackdropPress).toHaveBeenCalledOnce();
});

test("the operations stay the same while dialogs come and go", () => {
  const { result, rerender } = renderHook(useModal, { wrapper: OpenHost });
  const before = result.current;
  act(() => before.showModal("first"));
  rerender();
  expect(result.current).toBe(before);
});

test("a setting that is left open does not keep the dialog from closing", () => {
  const { result } = renderHook(useModal, { wrapper: OpenHost });
  act(() => result.current.showModal("notice", { onBackdropPress: undefined }));
  fireEvent.click(screen.getByText("notice").lastElementChild ?? document.body);
  expect(screen.queryByText("notice")).toBeNull();
});

test("a dialog that can't be drawn is reported and gone, and the next one shows", () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const { result } = renderHook(useModal, { wrapper: OpenHost });
  act(() => result.current.showModal(<Broken />));
  expect(screen.queryByLabelText("backdrop")).toBeNull();
  expect(testPage.crashLog.join()).toContain("no price");
  act(() => result.current.showModal("next"));
  screen.getByText("next");
});
