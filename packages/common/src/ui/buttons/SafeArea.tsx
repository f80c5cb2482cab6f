import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CommonColors } from '../theme/palette';

/** Lifts what stands above it clear of the device's home indicator. */
export const SafeArea = () => {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ flex: 0, backgroundColor: CommonColors.white, paddingBottom: bottom }} />;
};
