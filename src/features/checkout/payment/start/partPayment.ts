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

/** What a member pays with loyalty dollars and a reward. */
export function partPaymentOf({ login, loyalty }: RootState): PaymentDetails {
  if (!login.isAuthSuccess) return {};
  const { redeemDollars: amount, activeReward } = loyalty;
  const cardNumber = loyalty.loyalty?.cardNumber;
  const code = activeReward?.userCouponCode;
  return {
    ...(amount && cardNumber && { zorDollar: { cardNumber, amount } }),
    ...(code && { coupon: { code } }),
  };
}
