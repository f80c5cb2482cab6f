import { images } from '@zor/common/ui/artwork/images';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { generateWebID } from '@zor/common/ui/testId';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';

const isWeb = operatingSystem.name === 'web';

/** The picture at the top of a product screen. */
export const ProductImage = memo(function ProductImage({ imageUrl }: { imageUrl?: string }) {
  const { width } = useWindowDimensions();
  const size = isWeb
    ? { aspectRatio: 390 / 328, minHeight: width > 768 ? 328 : 268 }
    : { height: 328 };
  return (
    <View {...generateWebID(operatingSystem.name, 'product-img')}>
      <MenuImage
        source={imageUrl?.trim() || images.no_image_available_hero}
        style={{ width: '100%', ...size }}
        resizeMode={isWeb ? 'contain' : 'cover'}
        testID="ProductDetailImage"
      />
    </View>
  );
});
