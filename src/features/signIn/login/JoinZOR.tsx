/*
 * Composes the join tab from smaller blocks: a tooltip, the provider buttons with the e-mail or
 * phone registration button nested among them, the row about Vorla and the guest link. It holds no
 * state, so each press travels up through a callback in the props.
 */
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';

import { Divider } from '../Divider';
import { Tooltip } from '../Tooltip';
import { ContinueAsGuest, type ContinueAsGuestProps } from './ContinueAsGuest';
import { LearnAboutVorla, type LearnAboutVorlaProps } from './LearnAboutVorla';
import { LoginWithSocialMedia, type LoginWithSocialMediaProps } from './LoginWithSocialMedia';
import type { NoAccountYetProps } from './NoAccountYet';

/**
 * Only onSocialLogin is picked from the social block, because the tab sets isJoinZOR and the
 * children itself.
 */
export type JoinZORProps = Pick<LoginWithSocialMediaProps, 'onSocialLogin'> &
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
