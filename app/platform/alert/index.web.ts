import type { ShowAlert } from "@/platform/alert/types";
import { backButton } from "@/platform/backButton";

const BUTTON = "min-height:44px;margin-left:16px;border:0;background:none;font:bold 14px system-ui";

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, css: string, text = "") {
  const made = document.createElement(tag);
  made.style.cssText = css;
  made.textContent = text;
  return made;
}

export const showAlert: ShowAlert = ({ title, text, cancel, accept, onAccept }) => {
  const dialog = element(
    "dialog",
    "max-width:260px;padding:24px 24px 8px;border:0;border-radius:16px;font:15px/1.4 system-ui",
  );
  const buttons = element("form", "text-align:right");
  const acceptButton = element("button", BUTTON, accept);
  acceptButton.onclick = () => onAccept?.();
  buttons.method = "dialog";
  if (cancel) buttons.append(element("button", BUTTON, cancel));
  buttons.append(acceptButton);
  dialog.role = "alertdialog";
  dialog.ariaLabel = title;
  const endBack = backButton.addHandler(() => {
    dialog.close();
    return true;
  });
  dialog.onclose = () => {
    endBack();
    dialog.remove();
  };
  dialog.append(element("h2", "margin:0;font-size:18px", title), element("p", "", text), buttons);
  document.body.append(dialog);
  dialog.showModal();
};
