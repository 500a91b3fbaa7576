export type CodeRead = {
  codeStringValue: string;
  /** Sent on purpose, where a camera may see a code by chance. */
  isTyped?: true;
};

export type CameraViewProps = {
  /** Called again and again for as long as a code is in view. */
  onReadCode: (read: CodeRead) => void;
  /** There is no camera, or it does not start. */
  onUnavailable: () => void;
};
