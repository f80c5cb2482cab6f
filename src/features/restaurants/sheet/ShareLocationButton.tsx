/*
 * Runs the whole exchange for a customer's position behind one button: it asks for the permission,
 * sees to the location services, reads the position, has the restaurants sorted by distance and
 * stores the outcome. The parent hears of it at the end, if the button is still on screen. A
 * refusal opens a dialog here unless the parent has ruled that out.
 */
import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { getUserLocation } from '@zor/common/data/user/getUserLocation';
import { userActions } from '@zor/common/data/user/slice';
import { getRegion } from '@zor/common/domain/region';
import {
  askLocationPermission,
  enableLocationServices,
  type UserPosition,
} from '@zor/common/platform/location';
import { monitoring } from '@zor/common/platform/monitoring';
import { t } from '@zor/common/texts';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { LocationOffDialog } from '@zor/common/ui/dialog/LocationOffDialog';
import { Colors } from '@zor/common/ui/theme/palette';
import { type ReactNode, useState } from 'react';

import { useIsShown } from './useIsShown';

interface ShareLocationButtonProps {
  title?: string;
  icon?: ReactNode;
  /** The prompt closes after a refusal, so nothing may open over it. */
  shownInLocationPermissionModal?: boolean;
  /** Called in every case, unless the customer has left; without a position when there is none. */
  onAskForLocationPermissionComplete?: (position?: UserPosition) => void;
}

export function ShareLocationButton({
  title = t('StoreSearch:locationPromptShare'),
  icon,
  shownInLocationPermissionModal = false,
  onAskForLocationPermissionComplete,
}: ShareLocationButtonProps) {
  const dispatch = useAppDispatch();
  const isShown = useIsShown();
  const [isLocating, setLocating] = useState(false);
  const [isDeniedModalVisible, setDeniedModalVisible] = useState(false);

  // Without a position nothing is sorted, and the caller gets `undefined`.
  const findNearest = async () => {
    const position = await getUserLocation({ precise: false });
    if (position) {
      const { latitude, longitude } = position.coords;
      const version = getRegion();
      dispatch(storeActions.sortStoresByDistance({ latitude, longitude, version }));
    }
    monitoring.addAction('Call setNearestStoreAsSelected from the ShareLocationButton component');
    return position;
  };

  const askForLocationPermission = async () => {
    // Ignores further presses while an answer is pending, so the customer is not asked twice at
    // once.
    if (isLocating) return;
    setLocating(true);
    const isGranted = await askLocationPermission();
    // After a refusal the services are not asked for, and the stored permission becomes false.
    const isServiceOn = isGranted && (await enableLocationServices());
    const position = isGranted ? await findNearest() : undefined;
    // Asked first: the tab bar closes its sheet once the permission is stored.
    const isAwaited = isShown();
    dispatch(userActions.setLocationPermission(isServiceOn));
    // The permission is stored even if the customer has left; the dialog and the callback are for
    // a button still shown.
    if (!isAwaited) return;
    setDeniedModalVisible(!isGranted && !shownInLocationPermissionModal);
    setLocating(false);
    // Comes after the dispatch, so the parent can read the new permission from the store.
    onAskForLocationPermissionComplete?.(position);
  };

  return (
    <>
      <SecondaryButton
        buttonName={title}
        icon={icon}
        loading={isLocating}
        buttonColor={Colors.yellow}
        onClick={askForLocationPermission}
      />
      <LocationOffDialog
        isVisible={isDeniedModalVisible}
        onClose={() => setDeniedModalVisible(false)}
      />
    </>
  );
}
