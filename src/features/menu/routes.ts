import { lazyScreen } from '../../navigation/lazyScreen';
import { MenuFrame } from './MenuFrame';

export const menuScreens = {
  Menu: lazyScreen(async () => (await import('./screen/MenuContainer')).MenuContainer, MenuFrame),
  Upsell: lazyScreen(async () => (await import('./upsell/Upsell')).UpsellContainer),
};
