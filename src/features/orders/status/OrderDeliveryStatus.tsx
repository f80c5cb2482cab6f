import type { OrderStatusResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { View } from 'react-native';

import { OrderDetailsContainer } from '../details/OrderDetailsContainer';

export interface OrderDeliveryStatusProps {
  /** No link to the courier is to be waited for. */
  isFinal: boolean;
  orderStatus: OrderStatusResponse | null;
  onClose: () => void;
}

/** A delivery on its way. Until the courier can be followed there is only the receipt to show. */
export function OrderDeliveryStatus({ isFinal, orderStatus, onClose }: OrderDeliveryStatusProps) {
  const isTracked = !!orderStatus?.delivery?.trackingUrlExpiresAt;
  return (
    <View style={{ flex: 1 }}>
      <Header
        title={t('OrderManagement:DeliveryWith')}
        rightComponent={<CloseButton onPress={onClose} />}
      />
      <View style={{ flex: 1 }}>
        {isTracked || isFinal ? (
          <OrderDetailsContainer deliveryStatusMode orderStatus={orderStatus} />
        ) : (
          <LoadingScreen loading description="Connecting to Uber" />
        )}
      </View>
    </View>
  );
}
