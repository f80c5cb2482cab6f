import { placeholder } from '../../navigation/placeholder';

export const loyaltyScreens = {
  Barcode: placeholder,
  MyVorla: placeholder,
  FindMyPoints: placeholder,
  PromosAndRewards: placeholder,
  VoucherCode: placeholder,
  Rewards: placeholder,
  ReferAFriend: placeholder,
  PromoDetails: placeholder,
};
