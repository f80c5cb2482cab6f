import type { ReactNode } from 'react';
import { Platform } from 'react-native';

import { SafeArea } from '../buttons/SafeArea';
import { BottomOverlay } from './BottomOverlay';
import { ModalWindow } from './ModalWindow';

export type BottomModalProps = {
  visible?: boolean;
  onCloseModal: (close: true) => void;
  children?: ReactNode;
  /** What a screen reader calls it. */
  label?: string;
};

/** A sheet over the current screen. A press beside it closes it, or Escape; not the back button. */
export const BottomModal = ({
  visible = true,
  onCloseModal,
  children,
  label,
}: BottomModalProps) => (
  <ModalWindow
    isVisible={visible}
    fades
    staysBehind
    label={label}
    onBack={Platform.OS === 'web' ? () => onCloseModal(true) : undefined}
  >
    <BottomOverlay onCloseModal={onCloseModal}>
      {children}
      <SafeArea />
    </BottomOverlay>
  </ModalWindow>
);
