import { userActions } from '@zor/common/data/user/slice';
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { StoresTestingId } from '@zor/common/domain/restaurant/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { ErrorModal } from '@zor/common/ui/feedback/ErrorModal';
import { testId } from '@zor/common/ui/testId';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { ZIndexLayers } from '../zIndexLayers';
import { GetDirections } from './GetDirections';
import { shareRestaurant } from './shareRestaurant';

export interface StoreDetailsFrameProps {
  store: StoreRecord;
  handleOrderFromRestaurant: () => void;
  children: ReactNode;
}

/** What can be done with the restaurant that the children tell about. */
export function StoreDetailsFrame({
  store,
  handleOrderFromRestaurant,
  children,
}: StoreDetailsFrameProps) {
  const dispatch = useAppDispatch();
  const [message, setMessage] = useState('');

  const handleShare = async () => {
    try {
      if ((await shareRestaurant(store)) === 'shared') return;
      const title = t('StoreSearch:linkCopied');
      dispatch(userActions.setMessageToast({ title, iconType: 'check' }));
    } catch {
      setMessage(t('StoreSearch:alertShareStore'));
    }
  };

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.body} {...testId('StoreDetailsView')}>
        {children}
        <View style={styles.buttons}>
          <View style={styles.button} {...testId('StoreShareButton')}>
            <TertiaryButton
              testId={StoresTestingId.shareStoreButton}
              icon={appIcons.icon_share_small}
              title={t('StoreSearch:shareBtn')}
              onClick={handleShare}
            />
          </View>
          <View style={styles.button} {...testId('StoreDirectionButton')}>
            <GetDirections
              latitude={store.latitude}
              longitude={store.longitude}
              id={store.id}
              name={store.name}
              onError={() => setMessage(t('StoreSearch:directErrMsg'))}
            />
          </View>
        </View>
      </ScrollView>
      <View style={styles.order}>
        <PrimaryBlackButton
          border
          applySafeArea
          testId="OrderFromRestaurantButton"
          buttonName={t('StoreSearch:orderStoreBtn')}
          onClick={handleOrderFromRestaurant}
        />
      </View>
      <ErrorModal isVisible={!!message} message={message} onClose={() => setMessage('')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  body: { gap: Spacing.Regular, padding: Spacing.Light },
  buttons: { flexDirection: 'row', gap: Spacing.Thin },
  button: { flex: 1 },
  order: { backgroundColor: Colors.white, zIndex: ZIndexLayers.orderSetupConfirmButton },
});
