import { useAppSelector } from '@zor/common/data/store/hooks';
import { images } from '@zor/common/ui/artwork/images';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { ImageBackground } from 'react-native';

import { FollowedOrder } from './FollowedOrder';

/** The order just paid, or one opened from a card or a link. */
export function OrderStatusContainer() {
  const placed = useAppSelector((state) => state.checkout.paymentResponse);
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.image}>
      {placed && <FollowedOrder key={placed.order.orderId} placed={placed} />}
    </ImageBackground>
  );
}
