import { icons } from '../artwork/icons';
import { IconButton, type IconButtonProps } from '../buttons/IconButton';

/** The way back, in a header. */
export const BackButton = (props: Omit<IconButtonProps, 'iconImage' | 'withShadow'>) => (
  <IconButton {...props} iconImage={icons.icon_chevron_left} withShadow={false} />
);
