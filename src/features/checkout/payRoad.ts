import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import type { PointsAndDollars } from '@zor/common/domain/types/loyalty';
import type { NativePaymentMethod } from '@zor/common/domain/types/payment';

/** What the pay road takes from the cart screen. */
export interface PayRoadCart {
  /** The second step of a delivery order, which its first press on the pay button opens. */
  isDeliveryCheckout: boolean;
  showDeliveryCheckout: () => void;
  newPointsAndDollars: PointsAndDollars;
}

/** What the cart screen takes from the pay road. */
export interface PayRoad {
  /** Every press on a pay button ends here; true pays with the saved method. */
  orderNow: (isExistingPayMethod: boolean) => void;
  /** The saved method, as far as it is known. */
  previousPayMethod?: NativePaymentMethod;
  /** The saved method is being looked up: the cart counts as busy. */
  isCheckingLastPayment: boolean;
}

export interface SavePaymentProps {
  isSavePayment: boolean;
  onSavePaymentMethod: () => void;
}

/** The panel with the pay buttons, fixed under the cart. */
export interface OrderButtonProps extends SavePaymentProps {
  /** The cart is busy: no price to pay yet. */
  getOrderLoading: boolean;
  isLoggedIn: boolean;
  /** Only while the method is to be saved. */
  previousPayMethod?: NativePaymentMethod;
  orderError?: ApiErrorResponse;
  basketError: boolean;
  hasOrderInvalidProducts: boolean;
  /** The server's. */
  total: number;
  orderNow: (isExistingPayMethod: boolean) => void;
  isDelivery: boolean;
  isDeliveryCheckout: boolean;
}
