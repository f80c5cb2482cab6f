import { useAppSelector } from '@zor/common/data/store/hooks';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { CoffeeLoyaltyFeatureFlag, CoffeeLoyaltyInfo } from '../../loyalty';

/** The member's stamp card, where a hot drink earns stamps. */
export function CoffeeStamps() {
  const loyalty = useAppSelector((state) => state.loyalty.coffeeLoyalty);
  if (!loyalty) return null;
  return (
    <CoffeeLoyaltyFeatureFlag>
      <View style={styles.card}>
        <CardSticker>
          <View style={styles.content}>
            <CoffeeLoyaltyInfo useBlackFont loyalty={loyalty} />
          </View>
        </CardSticker>
      </View>
    </CoffeeLoyaltyFeatureFlag>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: Spacing.Light },
  content: { padding: Spacing.Light },
});
