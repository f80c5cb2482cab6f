import { registerRoot } from './src/shell/registerRoot';

// In the browser the app starts when this script has run to its end. While it starts, react-native-web
// catches an error, and for the line numbers in that the browser parses all code that is still running
// again: it would be the whole script. In a function, since modules run where they are first named.
if (process.env.EXPO_OS === 'web') queueMicrotask(() => registerRoot());
else registerRoot();
