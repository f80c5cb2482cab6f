/*
 * Mounts the product screens in a real navigator and store, over a menu page that draws nothing.
 * That page runs useTemplate and passes its function out, and open calls it with a product's
 * category and section. What follows can be read from the cart's items and the current route. The
 * press helper works on whatever is rendered at that moment.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ConvertMenuStructure } from '@zor/common/domain/menu/convertMenu';
import { EditMode } from '@zor/common/domain/product/constants';
import { Provider } from 'react-redux';

import { findCommonSection, type OpenTemplateParams, useTemplate } from '../src/features/menu';
import { ProductBundleContainer } from '../src/features/product/bundle/ProductBundle';
import { CustomizableProductContainer } from '../src/features/product/customisable/CustomizableProduct';
import { VUVIProductContainer } from '../src/features/product/meal/VUVIProduct';
import { freshForEachProduct } from '../src/features/product/productScreen';
import { NonCustomisableProductContainer } from '../src/features/product/sheets/NonCustomisableProduct';
import { SimpleCustomisableProductContainer } from '../src/features/product/sheets/SimpleCustomisableProduct';
import { TacoProductContainer } from '../src/features/product/taco/TacoProduct';
import { navigationRef } from '../src/navigation/navigate';
import type { StackRoutes } from '../src/navigation/routes';
import { categoryOf } from './sampleCart';
import { sampleMenu } from './sampleMenu';
import { screenStore } from './screenStore';

const Stack = createNativeStackNavigator<StackRoutes>();

/**
 * The keys are the route names under which the screens are registered, so they must match those
 * the app navigates to.
 */
const productScreens = {
  CustomizableProduct: CustomizableProductContainer,
  VUVIProduct: VUVIProductContainer,
  TacoProduct: TacoProductContainer,
  ProductBundle: ProductBundleContainer,
  NonCustomisableProduct: NonCustomisableProductContainer,
  SimpleCustomisableProduct: SimpleCustomisableProductContainer,
};

/** Presses what has this identifier or text; with several, the one on the top screen. */
export const press = (name: string) =>
  act(async () => {
    // The kinds are joined in this order and the last match is pressed. So a label wins over an
    // identifier and an identifier over a text: with two texts and one identifier found, the
    // identifier's element is pressed.
    const found = [
      ...screen.queryAllByText(name),
      ...screen.queryAllByTestId(name),
      ...screen.queryAllByLabelText(name),
    ];
    fireEvent.press(found.at(-1)!);
  });

/** The product screens over an empty menu page, with the sample menu's records to open. */
export function startProductScreens() {
  // Serves to look up categories and sections in open, and goes to the test as well.
  const menu = ConvertMenuStructure(sampleMenu());
  const { store } = screenStore();
  // Filled by the first render of Menu, the initial route, and so before a test can call open.
  // Each later render of the page puts the newest function here.
  let openTemplate: ReturnType<typeof useTemplate>;
  const Menu = () => {
    // A hook runs only inside a component, and this one is called within the navigator and the
    // store's provider.
    openTemplate = useTemplate();
    return null;
  };
  // The tree is built once for each start, outside any component, so freshForEachProduct wraps
  // each screen once. Wrapping during a render could give a new component type each time, and
  // React would then mount the screen anew and lose its state.
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName="Menu" screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="Menu" component={Menu} />
          {Object.entries(productScreens).map(([name, component]) => (
            <Stack.Screen
              key={name}
              name={name as keyof typeof productScreens}
              component={freshForEachProduct(component)}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return {
    store,
    menu,
    // Reads the store at the time of the call, so a test gets the present cart and not the one
    // from the start.
    items: () => store.getState().cart.items,
    route: () => navigationRef.getCurrentRoute()?.name,
    open: (id: number, params: Partial<OpenTemplateParams> = {}) =>
      act(async () => {
        const category = categoryOf(menu, id);
        // The test's params come last: they can replace the edit mode, and the category or section
        // too. Without them the product opens to be added to the cart.
        openTemplate({
          category,
          commonSection: findCommonSection(category, menu),
          editMode: EditMode.ADD_CART_ITEM,
          ...params,
        });
      }),
  };
}
