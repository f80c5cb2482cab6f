import { lazyScreen } from '../../navigation/lazyScreen';
import { placeholder } from '../../navigation/placeholder';

export const orderSetupScreens = {
  OrderSetup: lazyScreen(async () => (await import('./OrderSetupContainer')).OrderSetupContainer),
  QRscanner: placeholder,
};
