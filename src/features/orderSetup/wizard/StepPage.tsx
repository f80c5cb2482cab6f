import {
  PrimaryBlackButton,
  type PrimaryBlackButtonProps,
} from '@zor/common/ui/buttons/PrimaryBlackButton';
import { t } from '@zor/common/texts';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { OrderSetupWizardStyles as styles } from './orderSetupWizardStyles';

export type StepPageProps = Pick<PrimaryBlackButtonProps, 'disable' | 'loading'> & {
  onConfirm: () => void;
  children: ReactNode;
};

/** A scrolling step with its confirm button always in view. */
export const StepPage = ({ onConfirm, children, ...button }: StepPageProps) => (
  <View style={styles.page}>
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.column}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {children}
    </ScrollView>
    <PrimaryBlackButton
      border
      applySafeArea
      buttonName={t('OrderManagement:confirm')}
      onClick={onConfirm}
      {...button}
    />
  </View>
);
