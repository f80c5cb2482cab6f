/*
 * Lays out a reward on the shared offer page: its worth and expiry as bullets under the title,
 * then the description and the numbered steps. It holds no state and knows nothing of where the
 * reward comes from, so a member's reward and the refer-a-friend offer can both use it.
 */
import { icons } from '@zor/common/ui/artwork/icons';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { expiryText } from '../rewards/expiryText';
import { OfferLine } from './OfferLine';
import { OfferPage } from './OfferPage';

interface RewardsScreenProps {
  pageTitle: string;
  /** A picture of the app; it goes before the one at the address `image`. */
  assetImage?: ImageSourcePropType;
  /**
   * Used when `assetImage` is null or undefined.
   */
  image?: string;
  title: string;
  /**
   * Becomes the first bullet, which is drawn even when this is left out, with an empty text.
   */
  priceDescription?: string;
  expiryDate?: string;
  offerDescription?: string;
  intraTitle?: string;
  /**
   * Numbered from 1 in the order given, even when there is a single step.
   */
  stepText?: string[];
  /**
   * `description` is the text of the link here; it is passed to OfferPage as `text`.
   */
  terms?: { url?: string; description?: string };
  openURL: () => void;
  mainButtonName?: string;
  onMainButtonPressed: () => void;
  loading?: boolean;
}

/**
 * The text takes the rest of the row, so a long one wraps beside the icon and not under it.
 */
const Bullet = ({ text }: { text: string }) => (
  <View style={styles.bullet}>
    <Image source={icons.icon_chevron_right_small} style={styles.icon} />
    <AppText style={styles.bulletText}>{text}</AppText>
  </View>
);

/** What a reward is worth, and how to get it. */
export function RewardsScreen({
  assetImage,
  image,
  priceDescription = '',
  expiryDate,
  offerDescription,
  intraTitle,
  stepText = [],
  terms,
  ...page
}: RewardsScreenProps) {
  // Comes back empty for a missing or unreadable date, and the second bullet is then left out.
  const expiry = expiryText(expiryDate);
  // `page` holds the props not picked out above and is spread first, so that the ones named after
  // it win.
  return (
    <OfferPage
      {...page}
      backTestId="BackIconButton"
      picture={assetImage ?? image}
      terms={{ text: terms?.description, url: terms?.url }}
      summary={
        <View style={styles.facts}>
          <Bullet text={priceDescription} />
          {!!expiry && <Bullet text={expiry} />}
        </View>
      }
    >
      <AppText style={styles.description}>{offerDescription}</AppText>
      <AppText role="heading" style={styles.subtitle}>
        {intraTitle}
      </AppText>
      {stepText.map((text, index) => (
        <OfferLine key={index} number={index + 1} text={text} />
      ))}
    </OfferPage>
  );
}

/**
 * The negative margin draws the icon 6 points to the left of where its row begins.
 */
const styles = StyleSheet.create({
  facts: { gap: Spacing.Thin, marginTop: Spacing.Thin },
  bullet: { flexDirection: 'row', alignItems: 'center', paddingRight: Spacing.Thin },
  icon: {
    width: IconSize.Regular,
    height: IconSize.Regular,
    marginLeft: -6,
    marginRight: Spacing.Thin,
  },
  bulletText: { ...Typography.bodyBold, flex: 1 },
  description: { ...Typography.body, marginBottom: Spacing.Light },
  subtitle: { ...Typography.titleOne, marginBottom: Spacing.Light },
});
