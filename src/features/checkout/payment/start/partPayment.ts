import type { RootState } from '@zor/common/data/store/rootReducer';
import type { PaymentCustomer, PaymentDetails } from '@zor/common/domain/types/payment';

export function payerOf({ login, user, guest }: RootState): PaymentCustomer {
  const { firstName, lastName, email, phoneNumber } =
    (login.isAuthSuccess ? user.profile : guest) ?? {};
  return {
    firstName: firstName ?? '',
    lastName: lastName ?? '',
    emailAddress: email ?? '',
    phoneNumber: phoneNumber ?? '',
  };
}

/** The loyalty dollars that the order's total is reduced by, whatever the member asked for. */
export const appliedDollarsOf = ({ order, loyalty }: Pick<RootState, 'order' | 'loyalty'>) => {
  const { zorDollars } = order.getOrderResponse ?? {};
  return zorDollars ? zorDollars.applied : loyalty.redeemDollars;
};

/** What a member pays with loyalty dollars and a reward. */
export function partPaymentOf(state: RootState): PaymentDetails {
  const { login, loyalty, order, user } = state;
  if (!login.isAuthSuccess) return {};
  const { activeReward } = loyalty;
  const amount = appliedDollarsOf(state);
  const cardNumber =
    loyalty.loyalty?.cardNumber ||
    order.getOrderResponse?.loyalty?.cardNumber ||
    user.profile?.cardNumber;
  const code = activeReward?.userCouponCode;
  return {
    ...(amount && cardNumber && { zorDollar: { cardNumber, amount } }),
    ...(code && { coupon: { code } }),
  };
}
