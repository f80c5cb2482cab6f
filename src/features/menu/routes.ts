import { placeholder } from '../../navigation/placeholder';

export const menuScreens = {
  Menu: placeholder,
  Upsell: placeholder,
};
