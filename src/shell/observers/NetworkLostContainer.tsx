/*
 * Covers the app with a dialog while the network is gone. Reports from the network subscription
 * and from the reload button go through one callback, which sets the dialog and the offline flag
 * and fetches member data on the return. The dialog's pictures are loaded ahead while there still
 * is a network.
 */
import { useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { network } from '@zor/common/platform/network';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { fetchMemberData } from '../memberData';

/** The first page has the line for itself. */
const PICTURES_AFTER_MS = 5000;

/** Without a network a browser could not load the dialog's pictures any more. */
function PicturesAhead() {
  // Nothing is drawn until the timer has run out; leaving earlier cancels it.
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), PICTURES_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  const pictures = [images.illustration_error, icons.icon_close];
  return (
    isDue &&
    pictures.map((source, index) => <Image key={index} source={source} style={styles.ahead} />)
  );
}

export function NetworkLostContainer() {
  const { dispatch, getState } = useAppStore();
  const [isVisible, setVisible] = useState(false);

  const report = useCallback(
    (isOnline: boolean) => {
      // Read before the dispatch below, which overwrites isOffline. The old value tells a return
      // from a repeated report: offline then online fetches, online then online does not.
      const { login, user } = getState();
      setVisible(!isOnline);
      dispatch(userActions.setOfflineStatus(!isOnline));
      if (isOnline && user.isOffline && login.isAuthSuccess) fetchMemberData(dispatch);
    },
    [dispatch, getState],
  );
  // The callback is stable, so the subscription is not renewed when the dialog opens or closes.
  useEffect(() => network.subscribe(report), [report]);

  const reload = async () => {
    try {
      // A check that still finds no network keeps the dialog open.
      report(await network.isConnected());
    } catch {
      // The state is unknown: the dialog stays as it is.
    }
  };

  return (
    <>
      <PicturesAhead />
      <ModalWithButton
        image={images.illustration_error}
        isVisible={isVisible}
        title={t('OrderManagement:offlineHeading')}
        messageBold={t('OrderManagement:offlineMessage')}
        primaryButton={{ name: t('OrderManagement:offlineButton'), action: reload }}
        onModalClose={() => setVisible(false)}
      />
    </>
  );
}

/**
 * Without a size the pictures are loaded but not seen, and being absolute they move nothing in the
 * layout.
 */
const styles = StyleSheet.create({ ahead: { position: 'absolute', width: 0, height: 0 } });
