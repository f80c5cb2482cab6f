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
import { afterPaint } from '@zor/common/platform/afterPaint';
import { memo, type ReactNode, type Ref, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLayerFocus } from './useLayerFocus';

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

const StackLayer = ({ isSheet, ...props }: LayerProps & { isSheet: boolean }) => (
  <Layer ref={useLayerFocus(props.isFocused, isSheet)} {...props} />
);

/**
 * Whether a screen has yet to be drawn. It takes a phone long enough that the browser shows the press
 * first; leaving a screen is quick.
 */
function useOpening(routes: { key: string }[]) {
  const [drawn, setDrawn] = useState(routes);
  const isOpening = routes.some(({ key }) => !drawn.some((route) => route.key === key));
  useEffect(() => {
    if (isOpening) return afterPaint(() => flushSync(() => setDrawn(routes)));
  }, [isOpening, routes]);
  return isOpening;
}

interface HeldProps {
  isHeld: boolean;
  children: ReactNode;
}

/** Stays as it is while it is held. */
const Held = memo(
  function Held({ children }: HeldProps) {
    return children;
  },
  (_, { isHeld }) => isHeld,
);

function StackNavigator(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const isOpening = useOpening(state.routes);
  const lowest = state.routes.findLastIndex(({ key }) => isOpaque(descriptors[key].options));
  const screens = render(
    <View style={styles.screens}>
      {state.routes.map(({ key }, index) => (
        <StackLayer
          key={key}
          isFocused={index === state.index}
          isVisible={index >= lowest}
          isSheet={!isOpaque(descriptors[key].options)}
        >
          {descriptors[key].render()}
        </StackLayer>
      ))}
    </View>,
  );
  return <Held isHeld={isOpening}>{screens}</Held>;
}

function TabNavigator({ tabBar, ...props }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props);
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
