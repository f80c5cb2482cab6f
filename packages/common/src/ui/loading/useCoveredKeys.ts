import { useRef } from 'react';
import type { View } from 'react-native';

/** Only the web build has keys that reach through a layer. */
export const useCoveredKeys = (_isCovering: boolean) => useRef<View>(null);
