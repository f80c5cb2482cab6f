import { lazyScreen } from '../../navigation/lazyScreen';

export const orderSetupScreens = {
  OrderSetup: lazyScreen(async () => (await import('./OrderSetupContainer')).OrderSetupContainer),
  QRscanner: lazyScreen(async () => (await import('./scan/QRscannerContainer')).QRscannerContainer),
};
