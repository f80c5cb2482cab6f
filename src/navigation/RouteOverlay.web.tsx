import { ModalWindow } from '@zor/common/ui/modal/ModalWindow';

import type { RouteOverlayProps } from './routeOverlayProps';

/** A dialog, which keeps the focus from the page below. */
export const RouteOverlay = (props: RouteOverlayProps) => (
  <ModalWindow {...props} isVisible fades />
);
