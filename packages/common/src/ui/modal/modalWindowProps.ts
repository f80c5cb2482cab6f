import type { ReactNode } from 'react';

export type ModalWindowProps = {
  isVisible: boolean;
  children?: ReactNode;
  /** Fades in and out; otherwise it is there and gone at once. */
  fades?: boolean;
  /** Stays in sight when another modal opens over it, where the platform can show both. */
  staysBehind?: boolean;
  /** The back button on Android, Escape on the web. */
  onBack?: () => void;
  /** Once it has gone; never called on Android. */
  onDismiss?: () => void;
  /** What a screen reader calls it. */
  label?: string;
  testId?: string;
};
