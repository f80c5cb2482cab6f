import { View } from 'react-native';

import type { RouteOverlayProps } from './routeOverlayProps';
import { useSystemBack } from './useSystemBack';

/**
 * The content of a route that lies over the current screen. The route is a layer of its own: iOS
 * may drop a second one that opens in the same moment.
 */
export function RouteOverlay({ label, onBack, children }: RouteOverlayProps) {
  useSystemBack(true, onBack);
  return (
    <View accessibilityViewIsModal aria-label={label} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
