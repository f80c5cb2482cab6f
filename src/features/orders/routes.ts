import { placeholder } from '../../navigation/placeholder';

export const orderScreens = {
  Status: placeholder,
  OrderDetails: placeholder,
  RecentOrders: placeholder,
};
