/*
 * Draws the button bar of a sign-up stage: the last stage gets the register title and any other
 * the next title, while the caller decides when the button is disabled and what a press does.
 */
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { Colors } from '@zor/common/ui/theme/palette';
import { StyleSheet, View } from 'react-native';

export interface StageButtonProps {
  isLastStage: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

export const StageButton = ({ isLastStage, isDisabled, onPress }: StageButtonProps) => (
  <View style={styles.bar}>
    <PrimaryBlackButton
      border
      applySafeArea
      buttonName={t(
        isLastStage ? 'LoginRegistration:registerTitle' : 'LoginRegistration:nextButton',
      )}
      disable={isDisabled}
      onClick={onPress}
    />
  </View>
);

/**
 * The negative vertical offset casts the shadow upwards, onto what lies above the bar.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.white, boxShadow: '0 -4px 10px rgba(0, 0, 0, 0.1)' },
});
