/*
 * Shows one button for each identity provider on a yellow card and reports the pressed provider by
 * name. The same card serves both tabs. With isJoinZOR it adds a title, an "or" line below the
 * children and a filter on the providers. What happens after a press is up to the parent.
 */
import { SocialPlatform } from '@zor/common/domain/account/constants';
import { t, type TextKey } from '@zor/common/texts';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { SocialMediaButton } from './SocialMediaButton';

export interface LoginWithSocialMediaProps {
  /** Another way to join, above the providers. */
  children?: ReactNode;
  /**
   * Defaults to false, the login tab. The children are rendered either way, but the "or" line that
   * sets them apart from the providers comes only with true.
   */
  isJoinZOR?: boolean;
  onSocialLogin: (provider: SocialPlatform) => void;
}

/**
 * The order here is the order on the screen. Titles are kept as text keys and translated while
 * rendering, so the list does not fix a language when the module loads. A new provider appears on
 * both tabs unless canJoinWith excludes it.
 */
const providers: { name: SocialPlatform; title: TextKey; icon: ImageSourcePropType }[] = [
  { name: SocialPlatform.APPLE, title: 'LoginRegistration:apple', icon: appIcons.icon_apple },
  { name: SocialPlatform.GOOGLE, title: 'LoginRegistration:google', icon: appIcons.icon_google },
  {
    name: SocialPlatform.FACEBOOK,
    title: 'LoginRegistration:facebook',
    icon: appIcons.icon_facebook,
  },
];

/** Facebook signs members in, but nobody joins with it any more. */
const canJoinWith = ({ name }: { name: SocialPlatform }) => name !== SocialPlatform.FACEBOOK;

/**
 * The filter lets everything through when isJoinZOR is false. Of the three providers the login tab
 * thus shows Apple, Google and Facebook, and the join tab Apple and Google.
 */
export const LoginWithSocialMedia = ({
  children,
  isJoinZOR = false,
  onSocialLogin,
}: LoginWithSocialMediaProps) => (
  <View style={styles.space}>
    <CardSticker bgColor={Colors.yellow}>
      <View style={styles.content}>
        {isJoinZOR && (
          <AppText style={styles.title} {...testId('LoginWithSocialMediaTitle')}>
            {t('LoginRegistration:joinwithLabel')}
          </AppText>
        )}
        {children}
        {isJoinZOR && <AppText style={styles.title}>{t('LoginRegistration:OR')}</AppText>}
        {providers
          .filter((provider) => !isJoinZOR || canJoinWith(provider))
          .map(({ name, title, icon }) => (
            <SocialMediaButton
              key={name}
              title={t(title)}
              icon={icon}
              onPress={() => onSocialLogin(name)}
            />
          ))}
      </View>
    </CardSticker>
  </View>
);

const styles = StyleSheet.create({
  space: { marginTop: Spacing.Light },
  content: { gap: Spacing.ExtraLight, padding: Spacing.Light },
  title: { ...Typography.titleThree, textAlign: 'center' },
});
