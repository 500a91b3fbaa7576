export type CodeRead = {
  codeStringValue: string;
  /** Set when the user has typed the code. A camera may also read a code by chance. */
  isTyped?: true;
};

export type CameraViewProps = {
  /** Called again and again for as long as a code is in view. */
  onReadCode: (read: CodeRead) => void;
  /** There is no camera, or it does not start. */
  onUnavailable: () => void;
};
