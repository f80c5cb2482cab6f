import { lazyScreen } from '../../navigation/lazyScreen';

export const checkoutScreens = {
  Order: lazyScreen(async () => (await import('./cart/OrderContainer')).OrderContainer),
  GuestDetail: lazyScreen(
    async () => (await import('./payment/guest/GuestDetailContainer')).GuestDetailContainer,
  ),
};
