/*
 * Writes one centred line below the box of its parent, cut off when too long.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../text/AppText';
import { CommonColors } from '../../theme/palette';
import { CommonTypography } from '../../theme/typography';

/** Hangs under a pin. */
export const PinName = ({ name }: { name: string }) => (
  <View style={styles.place}>
    <AppText numberOfLines={1} style={styles.name}>
      {name}
    </AppText>
  </View>
);

/**
 * Reaching 40 past both sides makes it 140 wide under a pin box of 60, without widening the pin's
 * own press area.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: '100%', left: -40, right: -40, pointerEvents: 'none' },
  name: {
    ...CommonTypography.captionOne,
    color: CommonColors.darkGrey,
    textAlign: 'center',
    textShadowColor: CommonColors.white,
    textShadowRadius: 3,
  },
});
