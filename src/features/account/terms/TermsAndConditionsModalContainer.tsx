import { isOrderBeingPaid } from '@zor/common/data/order/selectors';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { engagement } from '@zor/common/platform/engagement';
import { openLink } from '@zor/common/platform/links';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { useEffect, useState } from 'react';

import { signOut } from '../signOut/signOut';

/** Members accept changed terms, or go on as guests. */
export function TermsAndConditionsModalContainer({ isHeld = false }) {
  const store = useAppStore();
  const { dispatch } = store;
  const isPaying = useAppSelector(isOrderBeingPaid);
  const [termsLink, setTermsLink] = useState('');
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const {
    isTermsAndConditionsUpToDate: isUpToDate,
    postTermsAndConditionsLoading: isSending,
    postTermsAndConditionsError: error,
  } = useAppSelector((state) => state.user);

  useEffect(
    () =>
      engagement.subscribeToInAppMessages((message) => {
        const { feed_type: feedType, terms_link: link } = message.extras;
        if (feedType !== 'updated_legal_terms' || !link) return;
        setTermsLink(link);
        engagement.logInAppMessageImpression(message);
        dispatch(userActions.setTermsAndConditionsNeedsUpdate());
      }),
    [dispatch],
  );

  const accept = () => {
    if (!isSending) dispatch(userActions.postTermsAndConditions({}));
  };
  const decline = () => {
    dispatch(userActions.resetTermsAndConditionsNeedsUpdate());
    signOut(store);
  };
  // To decline would cut a payment off.
  const isAsking = !isHeld && !isPaying && isSignedIn && !isUpToDate;
  const shared = {
    image: images.illustration_error,
    primaryButtonLoading: isSending,
  };

  return (
    <>
      <ModalWithButton
        {...shared}
        isVisible={isAsking && !error}
        showCloseButton={false}
        // To decline empties the cart: a browser's way back is too easily taken.
        onModalClose={operatingSystem.name === 'web' ? undefined : decline}
        title={t('Dashboard:termsAndConditionsChangedTitle')}
        message={t('Dashboard:termsAndConditionsChangedDescription')}
        linkText={t('Dashboard:reviewTermsAndConditions')}
        linkPress={() => void openLink(termsLink)}
        secondaryButton={{ name: t('Dashboard:decline'), action: decline }}
        primaryButton={{ name: t('Dashboard:accept'), action: accept }}
      />
      <ModalWithButton
        {...shared}
        isVisible={isAsking && !!error}
        onModalClose={decline}
        title={t('Dashboard:termsAndConditionsErrorTitle')}
        message={t('Dashboard:termsAndConditionsErrorDescription')}
        primaryButton={{
          name: t('Dashboard:termsAndConditionsErrorTryAgain'),
          action: accept,
        }}
      />
    </>
  );
}
