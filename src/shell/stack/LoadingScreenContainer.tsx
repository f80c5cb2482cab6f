import { type RouteProp, useRoute } from '@react-navigation/native';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';

import type { StackRoutes } from '../../navigation/routes';

export function LoadingScreenContainer() {
  const { params } = useRoute<RouteProp<StackRoutes, 'LoadingScreen'>>();
  return params?.loading ? <LoadingScreen {...params} fullscreen /> : null;
}
