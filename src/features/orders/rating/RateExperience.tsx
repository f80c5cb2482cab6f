/*
 * Shows a modal that asks for one to five stars for an order, with the order number, one product
 * and a line for further products. The parent owns visibility and receives the chosen rating; the
 * only state kept here is which star is being pointed at. Each circle reports pointing and
 * pressing upwards, and the highlight it causes flows back down as one of two star images.
 * Pressing a star calls the parent but neither hides the modal nor stores the choice.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { MiddleModal } from '@zor/common/ui/modal/MiddleModal';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';

interface RatingCircleProps {
  /** From 1 to 5. */
  starRatingValue: number;
  image: ImageSourcePropType;
  /**
   * Called with the star's value when pointing starts; the modal's handler ignores that argument
   * and uses the position in the row instead.
   */
  onHover: (value: number) => void;
  /**
   * Called when pointing ends, whether or not a press followed, so it must not be taken for a
   * choice.
   */
  onHoverEnd: () => void;
  onPress: (value: number) => void;
}

/**
 * Picks the pair of pointer events once, when the module loads, as the platform cannot change
 * while the app runs.
 */
const hasMouse = operatingSystem.name === 'web';

function RatingCircle({ starRatingValue, image, onHover, onHoverEnd, onPress }: RatingCircleProps) {
  const hover = () => onHover(starRatingValue);
  // Without a mouse there is no hover, so holding a finger down previews the rating and lifting it
  // ends the preview. The rating itself goes out through onPress in both cases.
  const pointing = hasMouse
    ? { onHoverIn: hover, onHoverOut: onHoverEnd }
    : { onPressIn: hover, onPressOut: onHoverEnd };
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${starRatingValue} of 5`}
      onPress={() => onPress(starRatingValue)}
      style={circleStyles.reach}
      {...pointing}
    >
      <Image source={image} style={circleStyles.star} />
    </Pressable>
  );
}

const circleStyles = StyleSheet.create({
  reach: { padding: 6 },
  star: { width: 32, height: 32 },
});

interface RateExperienceProps {
  showRating: boolean;
  orderNumber: string;
  /**
   * Zero drops the line about other products; any other number is put into its text.
   */
  numberOfOtherProducts: number;
  productName: string;
  /** The address of a picture, if there is one. */
  productImage: string;
  /**
   * Gets the star's value from 1 to 5, not its position from 0 to 4.
   */
  onRatingPress: (rating: number) => void;
  /**
   * Runs for the close button and for the Android back press alike.
   */
  closeModal: () => void;
}

/**
 * Lies below the first position, 0, so that the comparison `position <= highlighted` holds for no
 * star.
 */
const NONE = -1;

export function RateExperience({
  showRating,
  orderNumber,
  numberOfOtherProducts,
  productName,
  productImage,
  onRatingPress,
  closeModal,
}: RateExperienceProps) {
  // A position from 0 to 4, or NONE. Pointing at the third star sets 2, so positions 0, 1 and 2
  // light up and 3 and 4 stay plain.
  const [highlighted, setHighlighted] = useState(NONE);
  return (
    <MiddleModal
      isVisible={showRating}
      label={t('UserManagement:ratingTitle')}
      onAndroidBackPress={closeModal}
    >
      <View style={styles.close}>
        <CloseButton testID="close-icon-rating-modal" onPress={closeModal} />
      </View>
      <View style={styles.content}>
        <AppText role="heading" style={styles.title}>
          {t('UserManagement:ratingTitle')}
        </AppText>
        <AppText style={Typography.body}>
          {t('UserManagement:orderNumber', { orderNo: orderNumber })}
        </AppText>
        <CardSticker>
          <View style={styles.product}>
            {productImage ? (
              <Image source={{ uri: productImage }} resizeMode="contain" style={styles.picture} />
            ) : (
              <Image source={images.brand_logo} style={styles.logo} />
            )}
            <AppText style={styles.name}>{productName}</AppText>
          </View>
        </CardSticker>
        {numberOfOtherProducts !== 0 && (
          <AppText style={Typography.body} {...testId('other-rating-products')}>
            {t('UserManagement:otherProducts', { numberOfProducts: numberOfOtherProducts })}
          </AppText>
        )}
        <AppText style={Typography.headline}>{t('UserManagement:pleaseRate')}</AppText>
        <View style={styles.stars}>
          {[1, 2, 3, 4, 5].map((value, position) => (
            <RatingCircle
              key={value}
              starRatingValue={value}
              image={
                position <= highlighted
                  ? appIcons.icon_star_rating_highlighted
                  : appIcons.icon_star_rating
              }
              onHover={() => setHighlighted(position)}
              onHoverEnd={() => setHighlighted(NONE)}
              onPress={onRatingPress}
            />
          ))}
        </View>
      </View>
    </MiddleModal>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', padding: Spacing.ExtraThin },
  content: {
    alignItems: 'center',
    gap: Spacing.Light,
    paddingHorizontal: Spacing.Light,
    paddingBottom: Spacing.Regular,
  },
  title: { ...Typography.largeTitle, textAlign: 'center' },
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Light,
    padding: Spacing.Light,
  },
  picture: { width: 110, height: 88 },
  logo: { width: 72, height: 72 },
  name: { ...Typography.titleTwo, flex: 1 },
  stars: { flexDirection: 'row' },
});
