import { icons } from '../artwork/icons';
import { IconButton, type IconButtonProps } from '../buttons/IconButton';

/** Closes what the header stands over. */
export const CloseButton = (props: Omit<IconButtonProps, 'iconImage' | 'withShadow'>) => (
  <IconButton {...props} iconImage={icons.icon_close} withShadow={false} />
);
