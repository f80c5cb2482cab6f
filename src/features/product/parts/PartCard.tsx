/*
 * Draws a card for one part, whose look turns on whether chosen is set. Without it the face shows
 * the part's name and the prompt; with it come the chosen name, the texts for changes and
 * removals, and a reset button over the right edge. The card keeps no choice itself: presses go to
 * the caller's handlers, and the caller's next props decide what is drawn.
 */
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { nameOfIcon } from '@zor/common/ui/buttons/iconNames';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

interface PartCardProps {
  /**
   * Goes only into the test ids of the face and the reset button; the look is the same for either
   * kind.
   */
  kind: 'Bundle' | 'Taco';
  /** The part's own name, such as "Drink". */
  name: string;
  /**
   * Missing and empty both lead to the fallback picture, as the test is || and not ??.
   */
  imageUrl?: string;
  /** What was chosen for the part. */
  chosen?: { name?: string; customizationText?: string; removeText?: string };
  /** Asks for a choice while there is none. */
  prompt: string;
  /**
   * Fires for open and filled cards alike, so the handler must serve a first choice as well as a
   * change.
   */
  onPress: () => void;
  /**
   * Can be called only while chosen is set, since the reset button is not drawn otherwise.
   */
  onReset: () => void;
  /** Copies the choice into other parts; none where nothing can be copied. */
  onApplyAll?: () => void;
  /**
   * Has no effect without onApplyAll, because the button that takes it is then left out.
   */
  applyAllTestId?: string;
  /** Switches that belong to the choice. */
  children?: ReactNode;
}

/** One part of a bundle or one taco: what it is, or what is still to be chosen. */
export function PartCard({
  kind,
  name,
  imageUrl,
  chosen,
  prompt,
  onPress,
  onReset,
  onApplyAll,
  applyAllTestId,
  children,
}: PartCardProps) {
  // Later styles win, so the pressed colour covers the hovered one, and that covers filled or
  // open. The inner View holds just the face and the reset button, so the absolute button spans
  // the face's height and not the children or the band. A chosen without a name, given the name
  // "Drink", still makes a filled card titled "Drink".
  return (
    <View style={styles.place}>
      <CardSticker>
        <View>
          <Pressable
            role="button"
            onPress={onPress}
            style={({ pressed, hovered }) => [
              styles.face,
              chosen ? styles.filled : styles.open,
              hovered && styles.hovered,
              pressed && styles.pressed,
            ]}
            {...testId(`${kind}MultiPartItemButton-${name}`)}
          >
            <MenuImage source={imageUrl || images.no_image_available_menu} style={styles.image} />
            <View style={styles.texts}>
              <AppText style={Typography.smallProductTitle}>{chosen?.name ?? name}</AppText>
              {!chosen && <AppText style={Typography.bodyTwo}>{prompt}</AppText>}
              {!!chosen?.customizationText && (
                <AppText style={Typography.bodyTwo}>{chosen.customizationText}</AppText>
              )}
              {!!chosen?.removeText && (
                <AppText style={styles.removal}>{chosen.removeText}</AppText>
              )}
            </View>
          </Pressable>
          {chosen && (
            <PressableOpacity
              accessibilityLabel={nameOfIcon(icons.icon_refresh_small)}
              onPress={onReset}
              style={styles.reset}
              {...testId(`${kind}MultiPartItemReset-${name}`)}
            >
              <Image source={icons.icon_refresh_small} style={styles.resetIcon} />
            </PressableOpacity>
          )}
        </View>
        {children}
        {onApplyAll && (
          <View style={styles.band} {...testId(`BundleMultiPartItemApplyToAll-${name}`)}>
            <SecondaryButton
              buttonName={t('OrderManagement:applyAllButton')}
              onClick={onApplyAll}
              testId={applyAllTestId}
            />
          </View>
        )}
      </CardSticker>
    </View>
  );
}

/**
 * Both the button's width and the filled face's right padding, so that the texts end where the
 * button begins.
 */
const RESET_WIDTH = 56;

/**
 * Picture and texts share a row while the face has room for 110 + 84 = 194 plus the column gap. A
 * filled face wraps sooner, as 56 of its width is kept for the reset button.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: Spacing.Light, marginVertical: Spacing.Thin },
  face: {
    minHeight: 104,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.Light,
    rowGap: Spacing.Thin,
    padding: Spacing.Thin,
  },
  open: { backgroundColor: Colors.starburst },
  filled: { backgroundColor: Colors.white, paddingRight: RESET_WIDTH },
  hovered: { backgroundColor: Colors.starburstOpacity },
  pressed: { backgroundColor: Colors.lightestGrey },
  image: { width: 110, height: 88 },
  // On a narrow page they stand below the picture.
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 84 },
  removal: { ...Typography.bodyTwo, marginTop: Spacing.ExtraThin },
  reset: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    width: RESET_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
  resetIcon: { width: IconSize.Regular, height: IconSize.Regular },
  band: { padding: Spacing.Thin },
});
