import { useAppSelector } from '@zor/common/data/store/hooks';
import { getRegion } from '@zor/common/domain/region';
import { t } from '@zor/common/texts';
import { orderProcessingAnimation } from '@zor/common/ui/artwork/animations';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';

import { goBack } from '../../../../navigation/navigate';
import { OrderStatusReceiptTable } from '../../../orders';
import { OrderSetupHeaderContainer } from '../../../orderSetup';
import { isCartBusy } from '@zor/common/data/order/orderState';
import { useBackProtection } from '../../cart/useBackProtection';
import { OutOfSight } from '../OutOfSight';
import { PaymentDialogs } from '../PaymentDialogs';
import { useGuestPayment } from './useGuestPayment';
import { GuestDetail } from './GuestDetail';

/** Where a guest pays for an order that is no delivery. */
export function GuestDetailContainer() {
  const { contact, isComplete, pay, logIn } = useGuestPayment();
  const storeName = useAppSelector((state) => state.store.selectedStore?.name ?? '');
  const order = useAppSelector((state) => state.order.getOrderResponse);
  const isPaying = useAppSelector((state) => state.checkout.loading);
  const isBusy = useAppSelector((state) => isCartBusy(state) || state.order.getOrderLoading);
  useBackProtection(isBusy, false, goBack);

  return (
    <>
      <GuestDetail
        contact={contact}
        storeName={storeName}
        totalPrice={order?.basket.total ?? 0}
        isLoading={isBusy}
        isComplete={isComplete}
        receipt={
          order && (
            <OrderStatusReceiptTable
              isPreCheckoutMode
              locale={getRegion()}
              order={order}
              zorDollars={order.zorDollars?.applied}
              deliveryFee={order.delivery?.fee}
              driverTip={order.delivery?.tip}
            />
          )
        }
        onBack={goBack}
        onLoginPress={logIn}
        onPay={pay}
      />
      <OutOfSight>
        <OrderSetupHeaderContainer confirmNavigatesTo="Order" />
      </OutOfSight>
      <PaymentDialogs />
      <LoadingScreen
        fullscreen
        loading={isBusy}
        textAnimation={isPaying ? orderProcessingAnimation : undefined}
        description={isPaying ? t('OrderManagement:orderProcessingDescription') : undefined}
      />
    </>
  );
}
