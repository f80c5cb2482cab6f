/*
 * Draws the light card that tells a guest what the order would earn and offers to sign in.
 * Reminder and button are there in every state; the earnings and the conversion text between them
 * appear when the earnings are known. The texts about the order come from the caller, and the
 * button's label is translated here.
 */
import type { PointsAndDollars } from '@zor/common/domain/types/loyalty';
import { t } from '@zor/common/texts';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { centredOnLine } from '@zor/common/ui/theme/dazo';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { EarnedPoints } from './EarnedPoints';
import { VorlaHeader } from './VorlaHeader';

interface VorlaOrderWhiteProps {
  /** Absent when it is not known. */
  newPointsAndDollars?: PointsAndDollars;
  isOrderResponseLoading: boolean;
  reminderCopy: string;
  captionCopy: string;
  /**
   * Shown together with the earnings, so it has no effect while these are absent.
   */
  pointsCopy: string;
  noVorlaAnimation: boolean;
  /**
   * The card is memoised, so a new function on every render of the parent would draw it again each
   * time.
   */
  goToLogin: () => void;
}

/** What a guest's order earns once the guest signs in. */
export const VorlaOrderWhite = memo(function VorlaOrderWhite({
  newPointsAndDollars,
  isOrderResponseLoading,
  reminderCopy,
  captionCopy,
  pointsCopy,
  noVorlaAnimation,
  goToLogin,
}: VorlaOrderWhiteProps) {
  // An order worth 0 points still shows its figures, as the test is for the object and not for its
  // numbers. The arrow around goToLogin keeps any argument of the button's callback from reaching
  // it.
  return (
    <CardSticker>
      <View style={styles.card}>
        <VorlaHeader
          headerAltColors
          isLoading={isOrderResponseLoading}
          noVorlaAnimation={noVorlaAnimation}
        />
        <AppText style={styles.reminder}>{reminderCopy}</AppText>
        {newPointsAndDollars && (
          <>
            <AppText style={styles.caption}>{captionCopy}</AppText>
            <EarnedPoints
              authUserCartVorla
              earnedPoints={newPointsAndDollars.points}
              earnedDollars={newPointsAndDollars.dollars}
            />
            <AppText style={styles.points}>{pointsCopy}</AppText>
          </>
        )}
        <SecondaryButton
          buttonName={t('Loyalty:guestLoginBtnLabel')}
          testId="OrderCardPrimaryButton"
          onClick={() => goToLogin()}
        />
      </View>
    </CardSticker>
  );
});

/**
 * Reminder and conversion text both end with the same margin, so the button keeps its distance
 * whether or not the middle part is shown.
 */
const styles = StyleSheet.create({
  card: { padding: Spacing.Light },
  reminder: { ...Typography.bodyTwo, marginBottom: Spacing.Light },
  caption: {
    ...centredOnLine({ ...Typography.titleThree, fontSize: 16 }),
    marginBottom: Spacing.Thin,
  },
  points: {
    ...Typography.bodyTwo,
    color: Colors.midGrey,
    marginTop: Spacing.ExtraThin,
    marginBottom: Spacing.Light,
  },
});
