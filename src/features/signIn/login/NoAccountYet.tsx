/*
 * Shows a short text for visitors without an account, followed by a row in which a sentence ends
 * in a register link. Only the link can be pressed, and it calls onGoRegister.
 */
import { t } from '@zor/common/texts';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { View } from 'react-native';

export interface NoAccountYetProps {
  onGoRegister: () => void;
}

export const NoAccountYet = ({ onGoRegister }: NoAccountYetProps) => (
  <View>
    <AppText style={Typography.body}>{t('LoginRegistration:noAccountYet')}</AppText>
    <View style={{ flexDirection: 'row' }}>
      <AppText style={Typography.body}>{t('LoginRegistration:itIsEasyTo')}</AppText>
      <LinkButton
        testId={t('LoginRegistration:register')}
        buttonName={t('LoginRegistration:register')}
        onPress={onGoRegister}
      />
    </View>
  </View>
);
