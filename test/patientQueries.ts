import { configure } from '@testing-library/react-native';

// A first run compiles a screen while the test waits for it.
configure({ asyncUtilTimeout: 15_000 });
