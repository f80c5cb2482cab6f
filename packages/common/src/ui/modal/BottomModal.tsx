import type { ReactNode } from 'react';

import { BottomOverlay } from './BottomOverlay';
import { ModalWindow } from './ModalWindow';

export type BottomModalProps = {
  visible?: boolean;
  onCloseModal: (close: true) => void;
  children?: ReactNode;
  /** What a screen reader calls it. */
  label?: string;
};

/** A sheet over the current screen. Only a press beside it, or its owner, closes it. */
export const BottomModal = ({
  visible = true,
  onCloseModal,
  children,
  label,
}: BottomModalProps) => (
  <ModalWindow isVisible={visible} fades staysBehind label={label}>
    <BottomOverlay onCloseModal={onCloseModal}>{children}</BottomOverlay>
  </ModalWindow>
);
