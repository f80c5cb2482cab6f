import { lazyScreen } from '../../navigation/lazyScreen';

export const menuScreens = {
  Menu: lazyScreen(async () => (await import('./screen/MenuContainer')).MenuContainer),
  Upsell: lazyScreen(async () => (await import('./upsell/Upsell')).UpsellContainer),
};
