/*
 * Wraps the coffee stamps in a bordered section, behind the feature flag. The line and the padding
 * belong to the section, so neither is left behind when the stamps are not shown.
 */
import type { CoffeeLoyalty } from '@zor/common/domain/types/loyalty';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { CoffeeLoyaltyInfo } from '../coffee/CoffeeLoyaltyInfo';
import { CoffeeLoyaltyFeatureFlag } from './CoffeeLoyaltyFeatureFlag';

/** The stamp card as a section of a dark loyalty card; nothing for members without one. */
export function CoffeeStamps({ coffeeLoyalty }: { coffeeLoyalty: CoffeeLoyalty | null }) {
  // Null ends it here, before the flag is even asked.
  if (!coffeeLoyalty) return null;
  return (
    <CoffeeLoyaltyFeatureFlag>
      <View style={styles.section}>
        <CoffeeLoyaltyInfo loyalty={coffeeLoyalty} />
      </View>
    </CoffeeLoyaltyFeatureFlag>
  );
}

const styles = StyleSheet.create({
  section: { padding: Spacing.Light, borderTopWidth: 1, borderColor: Colors.midGrey },
});
