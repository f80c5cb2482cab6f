import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { FeaturedTag } from '@zor/common/ui/content/FeaturedTag';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Pressable, StyleSheet, View } from 'react-native';

import { describe, featuredLabel, type TileTexts } from './tileTexts';

export interface BigCardProps extends Pick<TileTexts, 'item' | 'price'> {
  title: string;
  /** A wide page shows the dish from above and says that it can be ordered. */
  isWideWeb: boolean;
  noDescription?: boolean;
  /** Of its texts. */
  infoMinHeight?: number;
  /** Of its picture. */
  priority?: string;
  onPress?: () => void;
}

const isWeb = operatingSystem.name === 'web';

export function BigCard({
  item,
  title,
  price,
  isWideWeb,
  noDescription,
  infoMinHeight = 124,
  priority,
  onPress,
}: BigCardProps) {
  const label = featuredLabel(item);
  const description = noDescription ? undefined : describe(item);
  const picture = isWideWeb ? item.imageTopDownUrl : item.imageAngleUrl;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed, hovered }) => [styles.card, (pressed || hovered) && styles.touched]}
    >
      <MenuImage
        source={picture || images.no_image_available_menu}
        resizeMode={item.imageAngleUrl && !isWideWeb ? 'cover' : 'contain'}
        priority={priority}
        style={[styles.image, picture ? styles.ground : styles.placeholder]}
        {...testId(`MenuItemImageBig-${title}`)}
      />
      <View style={[styles.texts, { minHeight: infoMinHeight }]}>
        <View style={styles.heading}>
          {!!label && <FeaturedTag label={label} />}
          <AppText
            adjustsFontSizeToFit
            numberOfLines={label || noDescription ? 1 : 2}
            style={styles.title}
            {...testId(`MenuHeading-${title}`)}
          >
            {title}
          </AppText>
        </View>
        {!!description && <AppText style={Typography.bodyTwo}>{description}</AppText>}
        {!!price && <AppText style={styles.price}>{`From $${price}`}</AppText>}
        {isWeb && <AppText style={styles.order}>{t('CheckoutPayment:order')}</AppText>}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, backgroundColor: Colors.white },
  touched: { backgroundColor: Colors.lightestGrey },
  image: { width: '100%', height: isWeb ? 188 : 176 },
  ground: { backgroundColor: Colors.starburst },
  /** The placeholder's own grey: it is narrower than the card. */
  placeholder: { backgroundColor: Colors.lightestGrey },
  texts: {
    flexGrow: 1,
    gap: Spacing.ExtraThin,
    paddingHorizontal: Spacing.Light,
    paddingVertical: Spacing.ExtraLight,
  },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { ...Typography.smallProductTitle, flexShrink: 1 },
  price: Typography.captionOne,
  order: { ...Typography.titleThree, marginTop: 'auto' },
});
