import { afterPaint } from '@zor/common/platform/afterPaint';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MenuFrame } from '../../features/menu/MenuFrame';
import { BlankPage } from '../../navigation/BlankPage';
import { linkedScreen } from '../../navigation/linkedScreen';

/** Lies over the app until a link is followed, and the page that it opens is drawn. */
export function LinkCover({ isShown }: { isShown: boolean }) {
  const [isLeft, setLeft] = useState(!isShown);
  if (isShown && isLeft) setLeft(false);
  useEffect(() => (isShown ? undefined : afterPaint(() => setLeft(true))), [isShown]);
  if (isLeft) return null;
  return (
    <View style={StyleSheet.absoluteFill}>
      {linkedScreen === 'Menu' ? <MenuFrame /> : <BlankPage />}
    </View>
  );
}
