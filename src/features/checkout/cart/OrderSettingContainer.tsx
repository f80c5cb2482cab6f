/*
 * Draws the handover settings of an order and ties them to the store. OrderSettingContainer reads
 * the collection type, the cutlery choice, the selected store's tags and the app config, and
 * passes them as plain props to OrderSetting, which keeps no state of its own. A change travels
 * back through the callbacks as an action on the order slice, and the new value returns through
 * the selectors.
 */
import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { CollectionType } from '@zor/common/domain/order/constants';
import { StoreTagLabel } from '@zor/common/domain/restaurant/constants';
import { checkIfStoreHasTag } from '@zor/common/domain/restaurant/restaurants';
import { t } from '@zor/common/texts';
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { ActiveTabType, ToggleSelect } from '@zor/common/ui/choice/ToggleSelect';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface OrderSettingProps {
  driveThruOptionAvailable: boolean;
  orderType: CollectionType;
  /**
   * Gets the new type itself, not a tab position.
   */
  onChangePickupType: (type: CollectionType) => void;
  /**
   * Whether the cutlery row is shown at all; includeCutlery is the customer's answer in that row.
   */
  enableCutlery: boolean;
  includeCutlery: boolean;
  onCutleryChange: (include: boolean) => void;
  /**
   * Goes on the outermost view, so a margin given here vanishes with the component when there is
   * nothing to set.
   */
  style?: StyleProp<ViewStyle>;
}

const { DRIVE_THRU, PICK_UP } = CollectionType;
/**
 * The types between which the customer can switch here. A delivery order is not among them, so it
 * gets no pickup choice even at a store with a drive-thru.
 */
const collected: CollectionType[] = [DRIVE_THRU, PICK_UP];

/** Where a pickup order is handed over, and whether with cutlery. */
export function OrderSetting({
  driveThruOptionAvailable,
  orderType,
  onChangePickupType,
  enableCutlery,
  includeCutlery,
  onCutleryChange,
  style,
}: OrderSettingProps) {
  const isDriveThru = orderType === DRIVE_THRU;
  const hasChoice = driveThruOptionAvailable && collected.includes(orderType);
  // With neither part to show, an empty view would still take up the margins of the passed style.
  if (!hasChoice && !enableCutlery) return null;
  return (
    <View style={[styles.settings, style]}>
      {hasChoice && (
        <View style={styles.group} {...testId('PickUpFromControl')}>
          <AppText style={Typography.bodyBold}>{t('CheckoutPayment:pickupLabel')}</AppText>
          <ToggleSelect
            leftTitle={t('CheckoutPayment:inStoreLabel')}
            rightTitle={t('CheckoutPayment:driveThruLabel')}
            activeTab={isDriveThru ? ActiveTabType.RIGHT : ActiveTabType.LEFT}
            onUpdateTab={(active) =>
              onChangePickupType(active === ActiveTabType.LEFT ? DRIVE_THRU : PICK_UP)
            }
          />
          <AppText style={Typography.captionOne}>
            {t(isDriveThru ? 'CheckoutPayment:driveThruCaption' : 'CheckoutPayment:pickupCaption')}
          </AppText>
        </View>
      )}
      {enableCutlery && (
        <View style={styles.cutlery} {...testId('CutleryToggleSection')}>
          <AppText style={styles.label}>{t('CheckoutPayment:cutleryLabel')}</AppText>
          <OnOffSwitch
            label={t('CheckoutPayment:cutleryLabel')}
            value={includeCutlery}
            onValueChange={onCutleryChange}
            testId="includeCutleryControl"
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  settings: { gap: Spacing.Light },
  group: { gap: Spacing.Thin },
  cutlery: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  label: { ...Typography.bodyBold, flex: 1 },
});

export function OrderSettingContainer({ style }: Pick<OrderSettingProps, 'style'>) {
  const dispatch = useAppDispatch();
  const { orderCollectionType, includeCutlery } = useAppSelector((state) => state.order);
  // Undefined until a store is selected.
  const tags = useAppSelector((state) => state.store.selectedStore?.tags);
  // The app config may not be there yet; the double negation turns that into false, which keeps
  // the cutlery row hidden.
  const enableCutlery = useAppSelector(
    (state) => !!state.dashboard.mobileAppConfig?.enableRequestCutlery,
  );
  return (
    <OrderSetting
      style={style}
      orderType={orderCollectionType}
      driveThruOptionAvailable={checkIfStoreHasTag(StoreTagLabel.DRIVE_THRU, tags)}
      onChangePickupType={(type) => {
        // The type is set before the flag is raised, so whatever reacts to the flag finds the new
        // type in the state. The cutlery callback below stores its value without raising this
        // flag.
        dispatch(orderActions.setupOrderCollectionType({ orderCollectionType: type }));
        dispatch(orderActions.setShouldUpdateOrder(true));
      }}
      enableCutlery={enableCutlery}
      includeCutlery={includeCutlery}
      onCutleryChange={(include) => dispatch(orderActions.setIncludeCutlery(include))}
    />
  );
}
