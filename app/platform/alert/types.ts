/** Shows the phone's own alert, or a `<dialog>` in browsers. */
export type ShowAlert = (alert: {
  title: string;
  text: string;
  cancel?: string;
  accept: string;
  onAccept?: () => void;
}) => void;
