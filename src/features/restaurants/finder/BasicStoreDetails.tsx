/*
 * Renders a restaurant as a card that can be pressed as a whole, in one of two layouts.
 * BasicStoreDetails binds the store to the caller's handler and then picks WizardStoreCard for the
 * order set-up or the plain card for the finder. The list and the map both use it, so a change
 * here shows in both.
 */
import { StoreTagLabel } from '@zor/common/domain/restaurant/constants';
import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { getServiceIconUrl } from '@zor/common/ui/restaurant/serviceIcons';
import { StoreAddress } from '@zor/common/ui/restaurant/StoreAddress';
import { StoreHead } from '@zor/common/ui/restaurant/StoreHead';
import { StoreStatus } from '@zor/common/ui/restaurant/StoreStatus';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

import { storeCardStyles } from './storeCardStyles';
import { WizardStoreCard } from './WizardStoreCard';

export interface BasicStoreDetailsProps {
  store: StoreRecord;
  /**
   * Receives the whole record, so one handler can serve every card of a list.
   */
  handleOrder: (store: StoreRecord) => void;
  /**
   * Reaches only WizardStoreCard; the plain card shows the address whatever this says.
   */
  showAddress: boolean;
  /** The layout of the order set-up. */
  withDelivery?: boolean;
}

/**
 * The store is already bound into onPress, which is why it takes no argument.
 */
interface PlainStoreCardProps {
  store: StoreRecord;
  onPress: () => void;
}

/**
 * Typed as plain strings so that `includes` accepts any tag of a store. A tag has to match
 * exactly, including its case; other tags are left off the card.
 */
const shownTags: readonly string[] = [StoreTagLabel.DRIVE_THRU, StoreTagLabel.PICKUP];

function PlainStoreCard({ store, onPress }: PlainStoreCardProps) {
  // `filter` makes a new array, so `reverse` does not disturb store.tags, which other components
  // share. A store tagged pickup, something else, drive-thru thus shows drive-thru and then
  // pickup. The tag is also the React key below, so it should occur once per store.
  const tags = store.tags.filter(({ tag }) => shownTags.includes(tag)).reverse();
  return (
    <PressableOpacity onPress={onPress} style={storeCardStyles.card}>
      <StoreHead store={store} />
      <View style={storeCardStyles.row}>
        <View style={storeCardStyles.about}>
          <StoreAddress {...store} />
          <StoreStatus {...openStatusOf(store)} />
        </View>
        <View style={styles.tags}>
          {tags.map(({ tag }) => (
            <View key={tag} style={styles.tag}>
              <Image
                source={getServiceIconUrl(tag)}
                tintColor={Colors.midGrey}
                style={styles.icon}
              />
              <AppText style={styles.label}>{tag}</AppText>
            </View>
          ))}
        </View>
      </View>
    </PressableOpacity>
  );
}

/**
 * The width limit on `tags` keeps the labels from crowding out the address beside them.
 * Capitalizing is display only; the tag itself stays as it was for the icon lookup.
 */
const styles = StyleSheet.create({
  tags: { maxWidth: 140, gap: Spacing.ExtraThin },
  tag: { flexDirection: 'row', alignItems: 'center', gap: Spacing.ExtraThin },
  icon: { width: IconSize.Small, height: IconSize.Small },
  label: { ...Typography.bodyTwoBold, color: Colors.midGrey, textTransform: 'capitalize' },
});

/** One restaurant among others. */
export function BasicStoreDetails({
  store,
  handleOrder,
  showAddress,
  withDelivery = false,
}: BasicStoreDetailsProps) {
  // Closes over the store of this render, so a press hands over the record that is on the card.
  const onPress = () => handleOrder(store);
  return withDelivery ? (
    <WizardStoreCard store={store} onPress={onPress} showAddress={showAddress} />
  ) : (
    <PlainStoreCard store={store} onPress={onPress} />
  );
}
