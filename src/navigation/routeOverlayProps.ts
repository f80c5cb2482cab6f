import type { ReactNode } from 'react';

export interface RouteOverlayProps {
  /** What a screen reader calls it. */
  label: string;
  /** The system's way back, Escape on the web. */
  onBack: () => void;
  children: ReactNode;
}
