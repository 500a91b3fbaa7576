/** The system's own dialog, with a button that goes on and, if named, one that only closes it. */
export type ShowAlert = (alert: {
  title: string;
  text: string;
  cancel?: string;
  accept: string;
  onAccept?: () => void;
}) => void;
