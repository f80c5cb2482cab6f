import {
  PrimaryBlackButton,
  type PrimaryBlackButtonProps,
} from '@zor/common/ui/buttons/PrimaryBlackButton';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { type ReactNode, useEffect, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';

import { OrderSetupWizardStyles as styles } from './orderSetupWizardStyles';

export type StepPageProps = Pick<PrimaryBlackButtonProps, 'disable' | 'loading'> & {
  onConfirm: () => void;
  children: ReactNode;
};

/** The rest of a double tap on the step before, whose button stood at the same place. */
const DOUBLE_TAP_MS = 300;

const useOpened = () => {
  const [isOpened, setOpened] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setOpened, DOUBLE_TAP_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return isOpened;
};

/** A scrolling step with its confirm button always in view. */
export const StepPage = ({ onConfirm, children, ...button }: StepPageProps) => {
  const isOpened = useOpened();
  return (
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
      <View style={{ pointerEvents: isOpened ? 'auto' : 'none' }}>
        <PrimaryBlackButton
          border
          applySafeArea
          buttonName={t('OrderManagement:confirm')}
          onClick={onConfirm}
          {...button}
        />
      </View>
    </KeyboardAvoidingView>
  );
};
