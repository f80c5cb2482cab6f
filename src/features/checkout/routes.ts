import { lazyScreen } from '../../navigation/lazyScreen';
import { placeholder } from '../../navigation/placeholder';

export const checkoutScreens = {
  Order: lazyScreen(async () => (await import('./cart/OrderContainer')).OrderContainer),
  GuestDetail: placeholder,
};
