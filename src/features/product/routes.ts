/*
 * Maps screen names to product pages, each wrapped by productScreen so that it starts afresh when
 * new params reach it.
 */
import { DimmedPage } from '../../navigation/DimmedPage';
import { productScreen } from './productScreen';

/**
 * The imports stand inside functions so that a page's module loads when its loader is called;
 * importing them at the top would load them all at once.
 */
export const productScreens = {
  CustomizableProduct: productScreen(
    async () => (await import('./customisable/CustomizableProduct')).CustomizableProductContainer,
  ),
  VUVIProduct: productScreen(async () => (await import('./meal/VUVIProduct')).VUVIProductContainer),
  TacoProduct: productScreen(async () => (await import('./taco/TacoProduct')).TacoProductContainer),
  ProductBundle: productScreen(
    async () => (await import('./bundle/ProductBundle')).ProductBundleContainer,
  ),
  NonCustomisableProduct: productScreen(
    async () => (await import('./sheets/NonCustomisableProduct')).NonCustomisableProductContainer,
    DimmedPage,
  ),
  SimpleCustomisableProduct: productScreen(
    async () =>
      (await import('./sheets/SimpleCustomisableProduct')).SimpleCustomisableProductContainer,
    DimmedPage,
  ),
};
