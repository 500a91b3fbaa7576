export type ShowAlert = (alert: {
  title: string;
  text: string;
  cancel?: string;
  accept: string;
  onAccept?: () => void;
}) => void;
