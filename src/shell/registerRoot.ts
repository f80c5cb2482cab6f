import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from './App';

export function registerRoot() {
  AppRegistry.registerComponent('zor_app', () => App);
  registerRootComponent(App);
}
