import { registerRoot } from './src/shell/registerRoot';

// In the browser after the script's own run: react-native-web catches an error while it starts, for
// whose line numbers all code that is still running would be parsed again. Imports run when they are
// used, hence the function.
if (process.env.EXPO_OS === 'web') queueMicrotask(() => registerRoot());
else registerRoot();
