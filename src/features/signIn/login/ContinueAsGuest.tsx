/*
 * Renders a left-aligned link whose label doubles as its test id, and passes each press to the
 * onGoAsGuest callback of its parent.
 */
import { t } from '@zor/common/texts';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import { View } from 'react-native';

export interface ContinueAsGuestProps {
  onGoAsGuest: () => void;
}

export const ContinueAsGuest = ({ onGoAsGuest }: ContinueAsGuestProps) => (
  <View style={{ alignItems: 'flex-start' }}>
    <LinkButton
      testId={t('LoginRegistration:continueAsGuest')}
      buttonName={t('LoginRegistration:continueAsGuest')}
      onPress={onGoAsGuest}
    />
  </View>
);
