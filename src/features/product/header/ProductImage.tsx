import { images } from '@zor/common/ui/artwork/images';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { generateWebID } from '@zor/common/ui/testId';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

/** The picture at the top of a product screen. */
export const ProductImage = memo(function ProductImage({ imageUrl }: { imageUrl?: string }) {
  return (
    <View {...generateWebID(operatingSystem.name, 'product-img')}>
      <MenuImage
        source={imageUrl?.trim() || images.no_image_available_hero}
        style={styles.image}
        testID="ProductDetailImage"
      />
    </View>
  );
});

const styles = StyleSheet.create({ image: { width: '100%', height: 328 } });
