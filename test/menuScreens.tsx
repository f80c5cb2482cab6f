/*
 * Renders menu screens in a real navigator with a store behind them, so that tests can dispatch
 * actions and then read the state and the open routes. The sample menu is converted once, when the
 * module loads, and the same structure serves each start. It reaches the store only when a test
 * dispatches menuLoaded, whereas the restaurant is set before the first render.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { MenuActions } from '@zor/common/data/menu/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { ConvertMenuStructure } from '@zor/common/domain/menu/convertMenu';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { navigationRef } from '../src/navigation/navigate';
import type { StackRoutes } from '../src/navigation/routes';
import { sampleMenu } from './sampleMenu';
import { screenStore } from './screenStore';

const Stack = createNativeStackNavigator<StackRoutes>();
const Empty = () => null;

export const menuStructure = ConvertMenuStructure(sampleMenu());

/** The sample menu as it arrives at lunch time. */
export const menuLoaded = MenuActions.getMenuStructureSuccess({
  menuStructure,
  menuSectionEnabled: [1],
  activeTab: '',
  posMenuId: 1,
});

/** The given screens, starting with "Menu"; the other routes open empty pages. */
export function startMenuScreens(screens: Partial<Record<keyof StackRoutes, ComponentType>>) {
  const { store, sent } = screenStore();
  const { storeId, storeName } = menuStructure.store;
  // The cast lets a record with just these two fields pass. They come from the menu, so restaurant
  // and menu agree.
  store.dispatch(storeActions.setStore({ id: storeId, name: storeName } as StoreRecord));

  const pages = { Menu: Empty, Upsell: Empty, Order: Empty, ProductBundle: Empty };
  // The given screens are spread last and so replace the empty pages of the same name; a name that
  // isn't listed adds a route.
  const names = {
    ...pages,
    SimpleCustomisableProduct: Empty,
    CustomizableProduct: Empty,
    ...screens,
  };
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName="Menu" screenOptions={{ animation: 'none' }}>
          {Object.entries(names).map(([name, component]) => (
            <Stack.Screen key={name} name={name as keyof StackRoutes} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return {
    state: () => store.getState(),
    sent,
    // Dispatches the actions in order within one act, so the screens have rendered the outcome
    // once the promise is awaited.
    dispatch: (...actions: UnknownAction[]) => act(async () => actions.forEach(store.dispatch)),
    // From the bottom of the stack to the top: the last name is the page in front.
    routes: () => navigationRef.getRootState()!.routes.map(({ name }) => name),
  };
}
