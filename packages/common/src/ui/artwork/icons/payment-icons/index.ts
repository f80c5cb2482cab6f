// Written by artwork/renderPictures.ts.
import type { ImageSourcePropType } from 'react-native';

import { atScreenDensity } from '../../atScreenDensity';

/**
 * On the web the call rewrites each `uri` in place while this module loads; on phones it hands the
 * pictures back as they are.
 */
export const paymentIcons = atScreenDensity({
  icon_payment_3: require('./icon_payment_3.png') as ImageSourcePropType,
  icon_payment_reward: require('./icon_payment_reward.png') as ImageSourcePropType,
  icon_payment_zor_dollar: require('./icon_payment_zor_dollar.png') as ImageSourcePropType,
});
