import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import type { NativePaymentMethod } from '@zor/common/domain/types/payment';
import type { ReactNode } from 'react';

/** What the pay flow takes from the cart screen. */
export interface PayFlowCart {
  /** The second step of a delivery order, which its first press on the pay button opens. */
  isDeliveryCheckout: boolean;
  showDeliveryCheckout: () => void;
}

/** What the cart screen takes from the pay flow. */
export interface PayFlow {
  /** Every press on a pay button ends here; true pays with the saved method. */
  orderNow: (isExistingPayMethod: boolean) => void;
  /** The saved method, where it can pay and is to stay saved. */
  previousPayMethod?: NativePaymentMethod;
  savePayment: SavePaymentProps;
  /** The saved method is being looked up: the cart counts as busy. */
  isCheckingLastPayment: boolean;
  /** The flow's own dialogs, for the screen to draw. */
  dialogs: ReactNode;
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
