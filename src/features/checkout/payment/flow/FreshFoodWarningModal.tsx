/*
 * Asks whether the customer really wants food this early when the restaurant is far off.
 * Confirming goes on with the order, while changing the time or closing the dialog gives the
 * attempt up. Each way out hides the dialog first, through the caller's flag, since visibility is
 * not kept here.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { getRegion, locales } from '@zor/common/domain/region';
import { formatTime, nowInZone, toZone } from '@zor/common/domain/time/zonedTime';
import { AppSettings } from '@zor/common/platform/config';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

import { navigate } from '../../../../navigation/navigate';

interface FreshFoodWarningModalProps {
  isVisible: boolean;
  setFreshFoodWarning: (isVisible: boolean) => void;
  onConfirm: () => void;
  onGiveUp: () => void;
}

const { distanceAU, distanceUS } = AppSettings.freshFoodConfig;

export function FreshFoodWarningModal({
  isVisible,
  setFreshFoodWarning,
  onConfirm,
  onGiveUp,
}: FreshFoodWarningModalProps) {
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const restaurant = useAppSelector((state) => state.store.selectedStore);
  const orderTime = useAppSelector((state) => state.order.orderTime);
  const close = () => setFreshFoodWarning(false);
  // A guest is sent to the guest details instead, and onConfirm is not called on that path.
  const confirmTime = () => {
    close();
    if (isSignedIn) onConfirm();
    else navigate('GuestDetail');
  };
  const giveUp = () => {
    close();
    onGiveUp();
  };
  // Gives the attempt up before leaving, so the caller hears of it through onGiveUp just as when
  // the dialog is closed.
  const changeTime = () => {
    giveUp();
    navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
  };
  const zone = restaurant?.timeZoneInfo?.storeTimeZone;
  // The time is shown on the restaurant's clock, not the phone's; without a chosen order time it
  // is the present moment there.
  const time = orderTime ? toZone(orderTime, zone) : nowInZone(zone);
  // The Australian limit is held in metres and divided for display, so 5000 would read as 5. The
  // other limit is already in the unit shown.
  return (
    <ModalWithButton
      isVisible={isVisible}
      image={images.illustration_error}
      title={t('OrderManagement:freshFoodTitle')}
      message={t('OrderManagement:freshFoodDesc', {
        maximumFreshFoodDistance: getRegion() === locales.AU ? distanceAU / 1000 : distanceUS,
        distanceUnit: t('OrderManagement:distanceUnit'),
        restaurantName: restaurant?.formattedStoreName,
      })}
      messageBold={`${t('OrderManagement:freshFoodLabel')}${formatTime(time, 'h:mma')}?`}
      primaryButton={{ name: t('OrderManagement:confirmTimeBtn'), action: confirmTime }}
      secondaryButton={{ name: t('OrderManagement:changeTimeBtn'), action: changeTime }}
      onModalClose={giveUp}
    />
  );
}
