import { placeholder } from '../../navigation/placeholder';

export const checkoutScreens = {
  Order: placeholder,
  GuestDetail: placeholder,
};
