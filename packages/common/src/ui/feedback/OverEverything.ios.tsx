/** On iOS a screen that opens as a modal lies over everything else of the app. */
export { FullWindowOverlay as OverEverything } from 'react-native-screens';
