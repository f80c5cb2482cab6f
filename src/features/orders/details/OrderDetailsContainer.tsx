import { useAppSelector } from '@zor/common/data/store/hooks';
import { CollectionType, PaymentType } from '@zor/common/domain/order/constants';
import { isTrackingUrlExpired } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse, OrderStatusResponse } from '@zor/common/domain/types/order';
import { isInAppBrowseable } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';
import { WebPage } from '@zor/common/ui/content/WebPage';

import { RecentOrderAbandonModalContainer } from '../cards/RecentOrderAbandonModalContainer';
import { useReorder } from '../cards/useReorder';
import { OrderDetails } from './OrderDetails';

export interface OrderDetailsContainerProps {
  /** On the status screen: follows the courier as long as that is possible. */
  deliveryStatusMode?: boolean;
  orderStatus?: OrderStatusResponse | null;
}

const trackingPageOf = (status?: OrderStatusResponse | null) => {
  if (status?.orderCollectionType !== CollectionType.DELIVERY) return undefined;
  const address = status.delivery?.trackingUrl;
  return isInAppBrowseable(address) && !isTrackingUrlExpired(status) ? address : undefined;
};

const cardAmountOf = ({ payment }: CheckoutResponse) =>
  payment.find(({ type }) => type === PaymentType.BRAINTREE)?.amount || 0;

function PlacedOrderDetails({
  placed,
  hideHeader,
}: {
  placed: CheckoutResponse;
  hideHeader: boolean;
}) {
  const { reorder, isAbandonModalVisible, setAbandonModalVisible } = useReorder(placed, {
    total: cardAmountOf(placed),
  });
  return (
    <>
      <RecentOrderAbandonModalContainer
        orderDetail={placed}
        isVisible={isAbandonModalVisible}
        setAbandonModalVisible={setAbandonModalVisible}
      />
      <OrderDetails orderDetails={placed} reorderButtonPress={reorder} hideHeader={hideHeader} />
    </>
  );
}

/** A placed order: where its courier is, else what was in it. */
export function OrderDetailsContainer({
  deliveryStatusMode = false,
  orderStatus,
}: OrderDetailsContainerProps) {
  const placed = useAppSelector((state) => state.checkout.paymentResponse);
  const trackingPage = deliveryStatusMode ? trackingPageOf(orderStatus) : undefined;
  if (!placed) return null;
  if (trackingPage) {
    return <WebPage address={trackingPage} title={t('OrderManagement:DeliveryWith')} />;
  }
  return <PlacedOrderDetails placed={placed} hideHeader={deliveryStatusMode} />;
}
