import { useIsFocused } from '@react-navigation/native';
import { ModalWindow } from '@zor/common/ui/modal/ModalWindow';

import type { RouteOverlayProps } from './routeOverlayProps';

/** A dialog, which keeps the focus from the page below. It would also cover routes opened later. */
export const RouteOverlay = (props: RouteOverlayProps) => (
  <ModalWindow {...props} isVisible={useIsFocused()} fades />
);
