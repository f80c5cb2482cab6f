/*
 * Puts the actions around a restaurant's details: share and directions scroll with the children,
 * while the order button stays below them. Sharing and directions both report a failure through
 * one message in state, which shows the error modal for as long as it isn't empty. Ordering is
 * left to the caller's callback.
 */
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { BranchPaths } from '@zor/common/domain/links/constants';
import { StoresTestingId } from '@zor/common/domain/restaurant/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { showBranchShareSheet } from '@zor/common/platform/attribution/shareSheet';
import { AppSettings } from '@zor/common/platform/config';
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
import { GetDirections } from './GetDirections';

interface StoreDetailsFrameProps {
  store: StoreRecord;
  handleOrderFromRestaurant: () => void;
  children: ReactNode;
}

/** Shares a link that opens the restaurant in the app, or on the web site. */
const shareRestaurant = ({ id, name }: Pick<StoreRecord, 'id' | 'name'>) => {
  // Not awaited here, so that the caller gets the promise and handles its failure. The fallback
  // address is joined as it stands: webUrl has to end with a slash, and id 12 adds restaurants/12
  // to it.
  const sharing = showBranchShareSheet(
    BranchPaths.Restaurant,
    t('Branch:shareRestaurantDetailsTitle'),
    t('Branch:shareRestaurantDetailsDescription') + name,
    {
      path: BranchPaths.Restaurant,
      id: String(id),
      $fallback_url: `${AppSettings.webUrl}restaurants/${id}`,
    },
  );
  // Sent as soon as the sheet is asked for, so it counts attempts: a share that fails later is
  // reported too.
  AnalyticsInstance?.trackEvent(Events.ShareRestaurant, { store_id: id, store_name: name });
  return sharing;
};

/** A screen's bottom order or confirm button stands above scrolling content and maps. */
export const ZIndexLayers = { orderSetupConfirmButton: 100 } as const;

/** What can be done with the restaurant that the children tell about. */
export function StoreDetailsFrame({
  store,
  handleOrderFromRestaurant,
  children,
}: StoreDetailsFrameProps) {
  const dispatch = useAppDispatch();
  // Empty means no error: the modal is hidden then, and closing it sets the message back to empty.
  const [message, setMessage] = useState('');
  // Both must be present for the directions button to be drawn; without it the share button takes
  // the whole row.
  const { latitude, longitude } = store;

  const handleShare = async () => {
    try {
      // A result of 'shared' ends here without a toast; any other result is taken as a copied link
      // and gets one.
      if ((await shareRestaurant(store)) === 'shared') return;
      const title = t('StoreSearch:linkCopied');
      dispatch(userActions.setMessageToast({ title, iconType: 'check' }));
    } catch {
      // Reached by a rejected share as well as by one that throws at once, so neither rejects the
      // promise that the button's handler returns.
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
          {latitude && longitude && (
            <View style={styles.button} {...testId('StoreDirectionButton')}>
              <GetDirections
                latitude={latitude}
                longitude={longitude}
                id={store.id}
                name={store.name}
                onError={() => setMessage(t('StoreSearch:directErrMsg'))}
              />
            </View>
          )}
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
      <ErrorModal
        fillsScreen
        isVisible={!!message}
        message={message}
        onClose={() => setMessage('')}
      />
    </View>
  );
}

/**
 * The two buttons divide their row equally through flex 1. The order style belongs to a view
 * outside the ScrollView, so that bar keeps its place while the body scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  body: { gap: Spacing.Regular, padding: Spacing.Light },
  buttons: { flexDirection: 'row', gap: Spacing.Thin },
  button: { flex: 1 },
  order: { backgroundColor: Colors.white, zIndex: ZIndexLayers.orderSetupConfirmButton },
});
