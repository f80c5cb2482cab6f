import { BarcodeSource } from '@zor/common/analytics/events';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { AppSettings } from '@zor/common/platform/config';
import { openLink } from '@zor/common/platform/links';
import { useEffect } from 'react';

import { goBack, navigate } from '../../../navigation/navigate';
import { useMembersOnly } from '../../../navigation/useMembersOnly';
import { MyVorla } from './MyVorla';

export function MyVorlaContainer() {
  const dispatch = useAppDispatch();
  const userProfile = useAppSelector((state) => state.user.profile);
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  const { rewards, loyalty, coffeeLoyalty } = useAppSelector((state) => state.loyalty);

  useMembersOnly('Home');

  useEffect(() => {
    dispatch(loyaltyActions.getUserLoyalty());
  }, [dispatch]);

  return (
    <MyVorla
      isAuthSuccess={isAuthSuccess}
      userProfile={userProfile}
      rewards={rewards}
      loyalty={loyalty}
      coffeeLoyalty={coffeeLoyalty}
      goBack={goBack}
      goToBarcode={() => navigate('Barcode', { source: BarcodeSource.MyVorla })}
      goToReferAFriend={() => navigate('ReferAFriend')}
      goToAboutVorla={() => void openLink(AppSettings.brandSiteUrl)}
    />
  );
}
