import {
  PrimaryBlackButton,
  type PrimaryBlackButtonProps,
} from '@zor/common/ui/buttons/PrimaryBlackButton';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView } from 'react-native';

import { DoubleTapGuard } from '../../../navigation/DoubleTapGuard';
import { OrderSetupWizardStyles as styles } from './orderSetupWizardStyles';

type StepPageProps = Pick<PrimaryBlackButtonProps, 'disable' | 'loading' | 'backgroundColor'> & {
  onConfirm: () => void;
  children: ReactNode;
};

/** A scrolling step with its confirm button always in view. */
export const StepPage = ({ onConfirm, children, ...button }: StepPageProps) => (
  <KeyboardAvoidingView
    // On iOS the list makes room itself.
    behavior={operatingSystem.name === 'android' ? 'padding' : undefined}
    style={styles.page}
  >
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.column}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {children}
    </ScrollView>
    <DoubleTapGuard>
      <PrimaryBlackButton
        border
        applySafeArea
        buttonName={t('OrderManagement:confirm')}
        onClick={onConfirm}
        {...button}
      />
    </DoubleTapGuard>
  </KeyboardAvoidingView>
);
