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

export interface ShareLocationButtonProps {
  title?: string;
  icon?: ReactNode;
  /** The prompt closes after a refusal, so nothing may open over it. */
  shownInLocationPermissionModal?: boolean;
  /** Called in every case; without a position when none was shared or found. */
  onAskForLocationPermissionComplete?: (position?: UserPosition) => void;
}

export function ShareLocationButton({
  title = t('StoreSearch:locationPromptShare'),
  icon,
  shownInLocationPermissionModal = false,
  onAskForLocationPermissionComplete,
}: ShareLocationButtonProps) {
  const dispatch = useAppDispatch();
  const [isLocating, setLocating] = useState(false);
  const [isDeniedModalVisible, setDeniedModalVisible] = useState(false);

  const shareLocation = async () => {
    const isServiceOn = await enableLocationServices();
    const position = await getUserLocation({ precise: false });
    if (position) {
      const { latitude, longitude } = position.coords;
      const version = getRegion();
      dispatch(storeActions.sortStoresByDistance({ latitude, longitude, version }));
    }
    // The tab bar closes its sheet on this, so the way on must be ready.
    dispatch(userActions.setLocationPermission(isServiceOn));
    monitoring.addAction('Call setNearestStoreAsSelected from the ShareLocationButton component');
    return position;
  };

  const askForLocationPermission = async () => {
    if (isLocating) return;
    setLocating(true);
    let position: UserPosition | undefined;
    if (await askLocationPermission()) {
      position = await shareLocation();
    } else {
      if (!shownInLocationPermissionModal) setDeniedModalVisible(true);
      dispatch(userActions.setLocationPermission(false));
    }
    setLocating(false);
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
