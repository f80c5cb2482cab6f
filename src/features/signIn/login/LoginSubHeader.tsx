/*
 * Shows the logo, the subtitle, up to two error alerts and the switch between the login and join
 * tabs. It only displays what it is given: dismissing an alert or pressing the switch calls back,
 * and the new state returns through the props.
 */
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { type ActiveTabType, ToggleSelect } from '@zor/common/ui/choice/ToggleSelect';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { BrandLogo } from '../BrandLogo';

export interface LoginSubHeaderProps {
  /**
   * LEFT is the login tab and RIGHT the join tab, in the order of the titles below.
   */
  selectedMode: ActiveTabType;
  /** Receives the tab that is open. */
  updateMode: (current: ActiveTabType) => void;
  /**
   * Shown on a single line of title: the message, else the heading, else a general text. An empty
   * string falls through as well, so an error with only a heading shows that heading.
   */
  loginErrorResponse?: ApiErrorResponse;
  /**
   * An error record and not a flag. Its heading and message fill separate places, each with its
   * own fallback text.
   */
  isLogoutAllError?: ApiErrorResponse;
  /**
   * Shared by both alerts, so it has to clear whichever error is showing.
   */
  onCloseErrorAlert: () => void;
}

export const LoginSubHeader = ({
  selectedMode,
  updateMode,
  loginErrorResponse,
  isLogoutAllError,
  onCloseErrorAlert,
}: LoginSubHeaderProps) => (
  <View style={styles.column}>
    <BrandLogo />
    <AppText style={styles.subtitle}>{t('LoginRegistration:loginPageSubTitle')}</AppText>
    <ErrorAlert
      isVisible={!!loginErrorResponse}
      title={
        loginErrorResponse?.message ||
        loginErrorResponse?.heading ||
        t('LoginRegistration:errorTitle')
      }
      onDismiss={onCloseErrorAlert}
    />
    <ErrorAlert
      isVisible={!!isLogoutAllError}
      title={isLogoutAllError?.heading || t('LoginRegistration:errorLabel')}
      message={isLogoutAllError?.message || t('LoginRegistration:logoutAllError')}
      onDismiss={onCloseErrorAlert}
    />
    <View style={styles.tabs}>
      <ToggleSelect
        leftTitle={t('LoginRegistration:login')}
        rightTitle={t('LoginRegistration:joinZOR')}
        activeTab={selectedMode}
        onUpdateTab={updateMode}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: Spacing.Light, marginBottom: Spacing.Light },
  subtitle: { ...Typography.titleThree, textAlign: 'center' },
  tabs: { flexDirection: 'row' },
});
