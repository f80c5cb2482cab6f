export interface UserLoyalty {
  actualPointsBalance: number;
  actualDollarsBalance: number;
  loyaltyRewardConversionLimit: number;
  loyaltyRewardAmount: number;
  cardNumber?: string;
}

export interface Reward {
  id?: number | string;
  /** This member's code; it identifies the reward. */
  userCouponCode: string;
  masterCouponCode: string;
  name: string;
  image: string;
  expiryDate: string;
  title: string;
  priceDescription: string;
  offerDescription: string;
  intraTitle: string;
  stepText: string[];
  terms: { url: string; description: string };
  link: string;
  /** Never sent by the server: the cart adds it from the order's coupon errors. */
  errorMessage?: string;
}

export const CoffeeCupState = {
  PURCHASED: 'purchased',
  SELECTED: 'selected',
  EMPTY: 'empty',
} as const;
export type CoffeeCupState = (typeof CoffeeCupState)[keyof typeof CoffeeCupState];

export interface CoffeeLoyalty {
  /** Lines parted by the two characters backslash and "n", with highlight and small tags. */
  message?: string;
  counter: { text: string; status: CoffeeCupState }[];
  freeCup?: { text: string; enable: boolean };
}

/** What the guest's current order would earn. */
export interface GuestLoyalty {
  orderId?: string;
  accruedPoints: number;
  convertedDollars: number;
  rewardAmount: number;
  rewardConversionLimit: number;
}

/** A member's balance after the current order, or what a guest's order would earn. */
export interface PointsAndDollars {
  points: number;
  dollars: number;
}
