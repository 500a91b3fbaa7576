export type CodeRead = {
  codeStringValue: string;
  /** Set if the user typed the code. A code that a camera reads may be accidental. */
  isTyped?: true;
};

export type CameraViewProps = {
  /** Called again and again while a code is in view. */
  onReadCode: (read: CodeRead) => void;
  onUnavailable: () => void;
};
