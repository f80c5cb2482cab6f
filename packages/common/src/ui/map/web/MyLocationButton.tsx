/*
 * Draws a round white button at the right edge of the web map and reports presses through onPress;
 * moving the map is left to the caller, who also sets the distance from the top.
 */
import { Image, Pressable, StyleSheet } from 'react-native';

import { StoresTestingId } from '../../../domain/restaurant/constants';
import { icons } from '../../artwork/icons';
import { generateTestID } from '../../testId';
import { CommonColors } from '../../theme/palette';
import { IconSize, Spacing } from '../../theme/scales';

/** Leads the map to the customer. Phones draw their own. */
export const MyLocationButton = ({ top, onPress }: { top: number; onPress: () => void }) => (
  <Pressable
    role="button"
    accessibilityLabel="Show my location"
    {...generateTestID('web', StoresTestingId.myLocationButtonWrapper)}
    onPress={onPress}
    style={[styles.button, { top }]}
  >
    <Image source={icons.icon_near_me_filled} style={styles.icon} />
  </Pressable>
);

/**
 * A radius of 22, half of 44, makes the circle. The zIndex of 3 lifts it over map spots, which use
 * 1 and 2.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: Spacing.Light,
    zIndex: 3,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: CommonColors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
});
