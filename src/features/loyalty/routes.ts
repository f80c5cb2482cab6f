/*
 * Maps the loyalty route names to screens whose code is imported on demand. Each entry gives
 * `lazyScreen` a function that imports one module and picks the component out of it by its export
 * name.
 */
import { DimmedPage } from '../../navigation/DimmedPage';
import { lazyScreen } from '../../navigation/lazyScreen';

/**
 * The keys are the names that `navigate` is called with, such as 'Rewards' and 'ReferAFriend', so
 * renaming one means changing its callers too.
 */
export const loyaltyScreens = {
  Barcode: lazyScreen(
    async () => (await import('./barcode/BarcodeContainer')).BarcodeContainer,
    DimmedPage,
  ),
  MyVorla: lazyScreen(async () => (await import('./hub/MyVorlaContainer')).MyVorlaContainer),
  FindMyPoints: lazyScreen(async () => (await import('./guide/FindMyPoints')).FindMyPoints),
  PromosAndRewards: lazyScreen(
    async () => (await import('./wallet/PromosAndRewardsContainer')).PromosAndRewardsContainer,
  ),
  VoucherCode: lazyScreen(
    async () => (await import('./voucher/VoucherCodeContainer')).VoucherCodeContainer,
  ),
  Rewards: lazyScreen(
    async () => (await import('./offers/RewardsScreenContainer')).RewardsScreenContainer,
  ),
  ReferAFriend: lazyScreen(
    async () => (await import('./offers/ReferAFriendContainer')).ReferAFriendContainer,
  ),
  PromoDetails: lazyScreen(
    async () => (await import('./offers/PromotionsScreenContainer')).PromotionsScreenContainer,
  ),
};
