/*
 * Puts the surcharges of the selected restaurant into a banner, one centred line for each. The
 * container has the texts made from the order time and the restaurant's surcharges, and Surcharges
 * draws the list it gets. With no texts, or with showSurcharges false, nothing is drawn, so no
 * empty strip is left behind.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { getSurchargesTextArray } from '@zor/common/domain/restaurant/openingHours';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

/**
 * The text serves as the key as well, so no two surcharges may read the same.
 */
export function Surcharges({ surcharges }: { surcharges: string[] }) {
  return (
    <View style={styles.banner}>
      {surcharges.map((surcharge) => (
        <AppText key={surcharge} style={styles.text}>
          {surcharge}
        </AppText>
      ))}
    </View>
  );
}

/** The selected restaurant's surcharges at the order time. */
export function SurchargesContainer({ showSurcharges = true }: { showSurcharges?: boolean }) {
  const orderTime = useAppSelector((state) => state.order.orderTime);
  const surcharges = useAppSelector((state) => state.store.selectedStore?.surcharges);
  // A null order time is passed on as undefined.
  const texts = getSurchargesTextArray(orderTime ?? undefined, surcharges);
  return showSurcharges && texts.length > 0 ? <Surcharges surcharges={texts} /> : null;
}

const styles = StyleSheet.create({
  banner: {
    zIndex: 4,
    paddingHorizontal: Spacing.Light,
    paddingVertical: Spacing.Thin,
    backgroundColor: Colors.starburst,
    boxShadow: '0 4px 10px rgba(0, 0, 0, 0.1)',
  },
  text: { ...Typography.captionOne, color: Colors.darkGrey, textAlign: 'center' },
});
