/*
 * Lays out the sign-in screen: a sub-header with the error alerts and the tab switch, and below it
 * either the tab for members or the tab for joining. Login keeps no state of its own. The selected
 * tab and the errors come in as props, and presses go out through callbacks. What it adds is the
 * scroll to the top on a login error and the kind of tab that a social sign-in started from. Both
 * tabs and their small blocks are declared here, above Login, and that is where this screen takes
 * them from.
 */
import type { SocialPlatform } from '@zor/common/domain/account/constants';
import { t } from '@zor/common/texts';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ActiveTabType } from '@zor/common/ui/choice/ToggleSelect';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { Divider } from '../Divider';
import { FormPage } from '../FormPage';
import { Tooltip } from '../Tooltip';
import { LoginSubHeader, type LoginSubHeaderProps } from './LoginSubHeader';
import { LoginWithEmail, type LoginWithEmailProps } from './LoginWithEmail';
import { LoginWithSocialMedia, type LoginWithSocialMediaProps } from './LoginWithSocialMedia';
import { SocialButtonType } from './socialSignIn';

interface ContinueAsGuestProps {
  onGoAsGuest: () => void;
}

/**
 * Without flex-start the link would stretch over the full width, and a press far from its text
 * would count too.
 */
const ContinueAsGuest = ({ onGoAsGuest }: ContinueAsGuestProps) => (
  <View style={{ alignItems: 'flex-start' }}>
    <LinkButton
      testId={t('LoginRegistration:continueAsGuest')}
      buttonName={t('LoginRegistration:continueAsGuest')}
      onPress={onGoAsGuest}
    />
  </View>
);

interface NoAccountYetProps {
  onGoRegister: () => void;
}

/**
 * The sentence and its link are separate texts in one row, because only the last part can be
 * pressed.
 */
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

interface LearnAboutVorlaProps {
  onGoAboutVorla: () => void;
}

/**
 * The two description texts are joined as they are, so spacing between them belongs in the
 * translations.
 */
const LearnAboutVorla = ({ onGoAboutVorla }: LearnAboutVorlaProps) => (
  <View style={styles.aboutRow}>
    <View style={styles.aboutTexts}>
      <AppText style={Typography.titleThree}>{t('LoginRegistration:learnVorlaMoreLabel')}</AppText>
      <AppText style={Typography.body}>
        {`${t('LoginRegistration:learnVorlaMoreDesc')}${t('LoginRegistration:loyaltyProgramLink')}`}
      </AppText>
    </View>
    <IconButton
      iconImage={appIcons.icon_open_in_browser}
      size={35}
      withShadow={false}
      testID="GoVorlaIcon"
      accessibilityLabel={t('LoginRegistration:learnVorlaMoreLabel')}
      onPress={onGoAboutVorla}
    />
  </View>
);

/**
 * The tab sets isJoinZOR and the children of the social block itself, so callers supply only the
 * callback.
 */
type JoinZORProps = Pick<LoginWithSocialMediaProps, 'onSocialLogin'> &
  NoAccountYetProps &
  LearnAboutVorlaProps &
  ContinueAsGuestProps;

/** The tab of those who want an account. */
export const JoinZOR = ({
  onSocialLogin,
  onGoRegister,
  onGoAboutVorla,
  onGoAsGuest,
}: JoinZORProps) => (
  <>
    <Tooltip message={t('LoginRegistration:toolTipJoin')} />
    <LoginWithSocialMedia isJoinZOR onSocialLogin={onSocialLogin}>
      <PrimaryBlackButton
        testId={t('LoginRegistration:registerEmailPhoneLabel')}
        buttonName={t('LoginRegistration:registerEmailPhoneLabel')}
        onClick={onGoRegister}
      />
    </LoginWithSocialMedia>
    <Divider />
    <LearnAboutVorla onGoAboutVorla={onGoAboutVorla} />
    <Divider />
    <ContinueAsGuest onGoAsGuest={onGoAsGuest} />
  </>
);

/**
 * Unlike JoinZORProps this has no onGoAboutVorla, since the row about Vorla stands only on the
 * join tab.
 */
type LoginViewProps = LoginWithEmailProps &
  Pick<LoginWithSocialMediaProps, 'onSocialLogin'> &
  NoAccountYetProps &
  ContinueAsGuestProps;

/** The tab of those who have an account. */
export const LoginView = ({
  onLoginPress,
  onForgotPasswordPress,
  onSocialLogin,
  onGoRegister,
  onGoAsGuest,
}: LoginViewProps) => (
  <>
    <LoginWithEmail onLoginPress={onLoginPress} onForgotPasswordPress={onForgotPasswordPress} />
    <Divider title={t('LoginRegistration:orLoginWith')} />
    <Tooltip message={t('LoginRegistration:toolTipLogin')} />
    <LoginWithSocialMedia onSocialLogin={onSocialLogin} />
    <Divider />
    <NoAccountYet onGoRegister={onGoRegister} />
    <Divider />
    <ContinueAsGuest onGoAsGuest={onGoAsGuest} />
  </>
);

/**
 * The inherited props are the ones the sub-header needs. Login passes them on as a group.
 */
interface LoginProps extends LoginSubHeaderProps {
  /**
   * The tabs report only the provider and Login puts the kind in front. Google pressed on the join
   * tab arrives as REGISTER with SocialPlatform.GOOGLE.
   */
  onSocialLogin: (kind: SocialButtonType, provider: SocialPlatform) => void;
  onLoginPress: (email: string, password: string) => void;
  onForgotPasswordPress: () => void;
  onGoAboutVorla: () => void;
  onGoAsGuest: () => void;
  onGoRegister: () => void;
  onGoBack: () => void;
}

/**
 * Whatever is not named in this parameter list lands in subHeader and is spread into
 * LoginSubHeader. A prop added to LoginProps for another purpose must be named here, or it ends up
 * there.
 */
export const Login = ({
  onSocialLogin,
  onLoginPress,
  onForgotPasswordPress,
  onGoAboutVorla,
  onGoAsGuest,
  onGoRegister,
  onGoBack,
  ...subHeader
}: LoginProps) => {
  const { selectedMode, loginErrorResponse } = subHeader;
  const scrollView = useRef<ScrollView>(null);
  // The login error is shown in the sub-header at the top, which may be scrolled out of sight when
  // the login button is pressed. The effect runs when the error value changes, so a new error
  // object scrolls again even with the same text, while clearing the error leaves the position
  // alone. A change of isLogoutAllError does not scroll.
  useEffect(() => {
    if (loginErrorResponse) scrollView.current?.scrollTo({ y: 0, animated: true });
  }, [loginErrorResponse]);

  // RIGHT opens the join tab and every other value the login tab. The two are different components
  // in one place, so switching unmounts the one that is left, and an e-mail and password typed in
  // LoginWithEmail are gone on return.
  return (
    <FormPage
      title={t('LoginRegistration:loginPageTitle')}
      onClose={onGoBack}
      scrollView={scrollView}
      scrollViewId="LoginScrollView"
    >
      <LoginSubHeader {...subHeader} />
      {selectedMode === ActiveTabType.RIGHT ? (
        <JoinZOR
          onSocialLogin={(provider) => onSocialLogin(SocialButtonType.REGISTER, provider)}
          onGoRegister={onGoRegister}
          onGoAboutVorla={onGoAboutVorla}
          onGoAsGuest={onGoAsGuest}
        />
      ) : (
        <LoginView
          onSocialLogin={(provider) => onSocialLogin(SocialButtonType.LOGIN, provider)}
          onLoginPress={onLoginPress}
          onForgotPasswordPress={onForgotPasswordPress}
          onGoRegister={onGoRegister}
          onGoAsGuest={onGoAsGuest}
        />
      )}
    </FormPage>
  );
};

const styles = StyleSheet.create({
  aboutRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Light },
  aboutTexts: { flex: 1, gap: Spacing.ExtraThin },
});
