import { placeholder } from '../../navigation/placeholder';

export const productScreens = {
  CustomizableProduct: placeholder,
  VUVIProduct: placeholder,
  TacoProduct: placeholder,
  ProductBundle: placeholder,
  NonCustomisableProduct: placeholder,
  SimpleCustomisableProduct: placeholder,
};
