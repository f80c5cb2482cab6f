/*
 * Draws the member's dark card with name, points and loyalty dollars. The container takes the
 * profile and the balance from the store and hands plain values to the card, which reads no store
 * itself and lays them out through one small caption-and-value component. Where data is missing,
 * names become empty and balances zero, so the card keeps its layout while loading.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { formatLoyaltyDollars } from '@zor/common/domain/format/prices';
import { t } from '@zor/common/texts';
import { Animation } from '@zor/common/ui/animation/Animation';
import { animations } from '@zor/common/ui/artwork/animations';
import { images } from '@zor/common/ui/artwork/images';
import { Gradient } from '@zor/common/ui/content/Gradient';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

interface VorlaLoyaltyCardProps {
  firstName: string;
  lastName: string;
  loyaltyPoints: number;
  zorDollars: number;
}

/**
 * A long value shrinks to stay on its line, while a long caption is cut off. The equal flex gives
 * the entries of a row the same width.
 */
const Entry = ({ caption, value, id }: { caption: string; value: string; id: string }) => (
  <View style={styles.entry}>
    <AppText numberOfLines={1} style={styles.caption}>
      {caption}
    </AppText>
    <AppText numberOfLines={1} adjustsFontSizeToFit style={styles.value} {...testId(id)}>
      {value}
    </AppText>
  </View>
);

/**
 * Points are printed as they come; dollars go through the shared format and get their sign here.
 */
export const VorlaLoyaltyCard = ({
  firstName,
  lastName,
  loyaltyPoints,
  zorDollars,
}: VorlaLoyaltyCardProps) => (
  <Gradient
    colors={[Colors.black, Colors.loyaltyCardGradient]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.card}
  >
    <View style={styles.logo}>
      <Animation source={animations.programme_logo} autoPlay loop={false} speed={0.5} />
    </View>
    <View style={styles.row}>
      <Entry
        id="LoyaltyName"
        caption={t('UserManagement:nameLabel')}
        value={`${firstName} ${lastName}`}
      />
    </View>
    <View style={[styles.row, styles.balance]}>
      <Entry
        id="LoyaltyPoints"
        caption={t('Loyalty:zorPointsLabel')}
        value={String(loyaltyPoints)}
      />
      <Entry
        id="ZORDollars"
        caption={t('Loyalty:zorDollarsLabel')}
        value={`$${formatLoyaltyDollars(zorDollars)}`}
      />
      <View style={[styles.entry, styles.brand]}>
        <Image source={images.brand_logo_secondary_zor_yellow} style={styles.brandLogo} />
      </View>
    </View>
  </Gradient>
);

export function VorlaLoyaltyCardContainer() {
  const profile = useAppSelector((state) => state.user.profile);
  // Until the balance has come, and when it doesn't, the last known one.
  const loyalty = useAppSelector((state) => state.loyalty.loyalty) ?? profile?.loyalty;
  // The zeros stand in when neither balance is there. A balance of 0 that did arrive is kept, as
  // ?? passes over null and undefined alone.
  return (
    <VorlaLoyaltyCard
      firstName={profile?.firstName ?? ''}
      lastName={profile?.lastName ?? ''}
      loyaltyPoints={loyalty?.actualPointsBalance ?? 0}
      zorDollars={loyalty?.actualDollarsBalance ?? 0}
    />
  );
}

/**
 * The barcode screen's starting offset for the card counts on this height of 200, so change them
 * together. The logo's left margin of -20 cancels the padding and puts its box flush with the
 * card's edge.
 */
const styles = StyleSheet.create({
  card: { height: 200, padding: 20, borderRadius: BorderRadius.Medium },
  logo: { width: 200, height: 30, marginLeft: -20, marginBottom: Spacing.Regular },
  row: { flexDirection: 'row' },
  balance: { marginTop: 10 },
  entry: { flex: 1 },
  caption: {
    ...Typography.titleThree,
    fontSize: 16,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: Colors.midGrey,
  },
  value: { ...Typography.titleTwo, marginTop: Spacing.ExtraThin, color: Colors.white },
  brand: { alignItems: 'flex-end', justifyContent: 'flex-end' },
  brandLogo: { width: 44, height: 20 },
});
