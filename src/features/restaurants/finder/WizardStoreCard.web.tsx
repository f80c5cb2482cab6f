/*
 * Renders the restaurant card for web builds, where bundlers prefer `.web.tsx` to the plain file,
 * so both must export the same name and take the same props. The card as a whole can't be pressed;
 * `onPress` hangs on the button alone. `StoreHead` isn't asked for the distance text because the
 * side column prints it, and leaves it out when it is empty.
 */
import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import { t } from '@zor/common/texts';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { StoreAddress } from '@zor/common/ui/restaurant/StoreAddress';
import { StoreHead } from '@zor/common/ui/restaurant/StoreHead';
import { StoreStatus } from '@zor/common/ui/restaurant/StoreStatus';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { storeCardStyles } from './storeCardStyles';
import type { WizardStoreCardProps } from './wizardStoreCardProps';

export function WizardStoreCard({ store, onPress, showAddress }: WizardStoreCardProps) {
  return (
    <View style={[storeCardStyles.card, storeCardStyles.row]}>
      <View style={storeCardStyles.about}>
        <StoreHead store={store} />
        {showAddress && <StoreAddress {...store} />}
        <StoreStatus {...openStatusOf(store)} />
      </View>
      <View style={styles.side}>
        {!!store.distanceText && (
          <AppText style={Typography.bodyTwoBold}>{store.distanceText}</AppText>
        )}
        <SecondaryButton
          buttonName={t('StoreSearch:orderBtnSelect').toUpperCase()}
          onClick={onPress}
        />
      </View>
    </View>
  );
}

/**
 * The fixed width leaves the rest of the row to `about`, which grows.
 */
const styles = StyleSheet.create({
  side: { width: 130, alignItems: 'flex-end', gap: Spacing.Thin },
});
