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
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/*
 * The libraries' own views draw headers, tab bars and their animations, none of which the app shows
 * on the web. They would be a tenth of what a browser loads first.
 */

interface LayerProps {
  isFocused: boolean;
  isVisible: boolean;
  children: ReactNode;
}

/** A screen that is covered stays as it is, out of sight. */
const Layer = ({ isFocused, isVisible, children }: LayerProps) => (
  <View aria-hidden={!isFocused} style={[StyleSheet.absoluteFill, !isVisible && styles.hidden]}>
    {children}
  </View>
);

const isOpaque = ({ presentation }: NativeStackNavigationOptions) =>
  presentation !== 'transparentModal';

function StackNavigator(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const lowest = state.routes.findLastIndex(({ key }) => isOpaque(descriptors[key].options));
  return render(
    <View style={styles.screens}>
      {state.routes.map(({ key }, index) => (
        <Layer key={key} isFocused={index === state.index} isVisible={index >= lowest}>
          {descriptors[key].render()}
        </Layer>
      ))}
    </View>,
  );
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

const styles = StyleSheet.create({ screens: { flex: 1 }, hidden: { display: 'none' } });
