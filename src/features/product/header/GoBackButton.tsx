import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';

import type { ProductHeadingProps } from './productHeading';

export const GoBackButton = ({
  gobackMode,
  onGoBack,
}: Pick<ProductHeadingProps, 'gobackMode' | 'onGoBack'>) => (
  <IconButton
    withShadow
    iconImage={gobackMode ? icons.icon_chevron_left : icons.icon_close}
    onPress={onGoBack}
    testID="CustomizableProductGoBackButton"
  />
);
