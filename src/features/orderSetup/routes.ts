import { placeholder } from '../../navigation/placeholder';

export const orderSetupScreens = {
  OrderSetup: placeholder,
  QRscanner: placeholder,
};
