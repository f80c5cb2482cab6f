import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
  createBottomTabNavigator as CreateTabs,
} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type ParamListBase,
  StackRouter,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator as CreateStack,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { isBackTaken } from '@zor/common/platform/backButton';
import { type ReactNode, type Ref, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLayerFocus } from './useLayerFocus';
import { subscribeToState } from './navigationState';

/*
 * The libraries' own views draw headers, tab bars and their animations, none of which the app shows
 * on the web. They would be a tenth of what a browser loads first.
 */

interface LayerProps {
  ref?: Ref<View>;
  isFocused: boolean;
  isVisible: boolean;
  children: ReactNode;
}

/** A screen that is covered stays as it is, out of sight. */
const Layer = ({ ref, isFocused, isVisible, children }: LayerProps) => (
  <View
    ref={ref}
    aria-hidden={!isFocused}
    style={[StyleSheet.absoluteFill, !isVisible && styles.hidden]}
  >
    {children}
  </View>
);

const isOpaque = ({ presentation }: NativeStackNavigationOptions) =>
  presentation !== 'transparentModal';

interface StackLayerProps extends Omit<LayerProps, 'isVisible'> {
  isSheet: boolean;
  getIsVisible: () => boolean;
}

const StackLayer = ({ isSheet, getIsVisible, ...props }: StackLayerProps) => (
  <Layer
    ref={useLayerFocus(props.isFocused, isSheet)}
    isVisible={useSyncExternalStore(subscribeToState, getIsVisible)}
    {...props}
  />
);

function StackNavigator(props: NativeStackNavigatorProps) {
  const { state, navigation, descriptors, render } = useNavigationBuilder(StackRouter, props);
  /** A screen that closes goes at once; one that opens has to be drawn first. */
  const isVisible = (key: string) => {
    const newest = navigation.getState().routes;
    const routes = newest.every((route) => route.key in descriptors) ? newest : state.routes;
    const lowest = routes.findLastIndex((route) => isOpaque(descriptors[route.key].options));
    return routes.findIndex((route) => route.key === key) >= Math.max(0, lowest);
  };
  return render(
    <View style={styles.screens}>
      {state.routes.map(({ key }, index) => (
        <StackLayer
          key={key}
          isFocused={index === state.index}
          getIsVisible={() => isVisible(key)}
          isSheet={!isOpaque(descriptors[key].options)}
        >
          {descriptors[key].render()}
        </StackLayer>
      ))}
    </View>,
  );
}

/** A dialog takes the browser's back button over a tab, too. The browser has left its address already. */
function createTabRouter(options: TabRouterOptions): ReturnType<typeof TabRouter> {
  const router = TabRouter(options);
  return {
    ...router,
    getStateForAction(state, action, config) {
      if (action.type !== 'GO_BACK' || !isBackTaken()) {
        return router.getStateForAction(state, action, config);
      }
      window.history.forward();
      return state;
    },
  };
}

function TabNavigator({ tabBar, ...props }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(createTabRouter, props);
  const insets = useSafeAreaInsets();
  const current = state.routes[state.index].key;
  const [opened, setOpened] = useState([current]);
  if (!opened.includes(current)) setOpened([...opened, current]);

  return render(
    <>
      <View style={styles.screens}>
        {opened.map((key) => (
          <Layer key={key} isFocused={key === current} isVisible={key === current}>
            {descriptors[key].render()}
          </Layer>
        ))}
      </View>
      {tabBar?.({ state, descriptors, navigation, insets })}
    </>,
  );
}

export const createNativeStackNavigator: typeof CreateStack =
  createNavigatorFactory(StackNavigator);

export const createBottomTabNavigator: typeof CreateTabs = createNavigatorFactory(TabNavigator);

const styles = StyleSheet.create({
  screens: { flex: 1 },
  // A long menu would take a tenth of a second to be laid out anew when it comes back, and nearly as
  // long if it ignored presses meanwhile: so it lies below the page that takes them.
  hidden: CSS.supports('content-visibility: hidden')
    ? ({ contentVisibility: 'hidden', zIndex: -1 } as ViewStyle)
    : { display: 'none' },
});
