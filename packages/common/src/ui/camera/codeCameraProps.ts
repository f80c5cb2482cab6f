export type CodeCameraProps = {
  /** Receives the text of each QR code in view, again and again; without it nothing is read. */
  onScan?: (text: string) => void;
};
