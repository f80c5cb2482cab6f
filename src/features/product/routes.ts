import { DimmedPage } from '../../navigation/DimmedPage';
import { productScreen } from './productScreen';

export const productScreens = {
  CustomizableProduct: productScreen(
    async () => (await import('./customisable/CustomizableProduct')).CustomizableProductContainer,
  ),
  VUVIProduct: productScreen(
    async () => (await import('./meal/VUVIProductContainer')).VUVIProductContainer,
  ),
  TacoProduct: productScreen(
    async () => (await import('./taco/TacoProductContainer')).TacoProductContainer,
  ),
  ProductBundle: productScreen(
    async () => (await import('./bundle/ProductBundleContainer')).ProductBundleContainer,
  ),
  NonCustomisableProduct: productScreen(
    async () =>
      (await import('./sheets/NonCustomisableProductContainer')).NonCustomisableProductContainer,
    DimmedPage,
  ),
  SimpleCustomisableProduct: productScreen(
    async () =>
      (await import('./sheets/SimpleCustomisableProductContainer'))
        .SimpleCustomisableProductContainer,
    DimmedPage,
  ),
};
