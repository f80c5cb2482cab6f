/** Browsers need no root for gestures, and the first page should not load their library. */
export { View as GestureRoot } from 'react-native';
