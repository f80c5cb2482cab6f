import { images } from '@zor/common/ui/artwork/images';
import { FeaturedTag } from '@zor/common/ui/content/FeaturedTag';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Pressable, StyleSheet, View } from 'react-native';

import { energyLine, featuredLabel, type TileTexts } from './tileTexts';

type SmallCardProps = TileTexts & { title: string; onPress?: () => void };

export function SmallCard({ item, title, price, onPress, ...energy }: SmallCardProps) {
  const label = featuredLabel(item);
  const energyText = energyLine(energy);
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed, hovered }) => [styles.row, (pressed || hovered) && styles.touched]}
    >
      <MenuImage
        source={item.imageTopDownUrl || images.no_image_available_menu}
        style={[styles.image, !!item.imageTopDownUrl && styles.ground]}
        {...testId(`MenuItemImage-${title}`)}
      />
      <View style={[styles.texts, !!label && styles.labelled]}>
        {!!label && <FeaturedTag label={label} />}
        <AppText
          adjustsFontSizeToFit
          numberOfLines={2}
          style={styles.title}
          {...testId(`MenuHeading-${title}`)}
        >
          {title}
        </AppText>
        <View style={styles.details}>
          {!!price && <AppText style={Typography.captionOne}>{`From $${price}`}</AppText>}
          {!!energyText && <AppText style={Typography.captionOne}>{energyText}</AppText>}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 88, backgroundColor: Colors.white },
  touched: { backgroundColor: Colors.lightestGrey },
  image: { width: 110, minHeight: 88, flexGrow: 1 },
  ground: { backgroundColor: Colors.starburst },
  texts: {
    flex: 1,
    justifyContent: 'center',
    gap: Spacing.ExtraThin,
    padding: Spacing.ExtraLight,
  },
  labelled: { paddingVertical: Spacing.ExtraThin },
  title: Typography.smallProductTitle,
  details: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
