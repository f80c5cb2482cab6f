// Written by artwork/renderPictures.ts.
import type { ImageSourcePropType } from 'react-native';

export const paymentIcons = {
  icon_payment_3: require('./icon_payment_3.png') as ImageSourcePropType,
  icon_payment_reward: require('./icon_payment_reward.png') as ImageSourcePropType,
  icon_payment_zor_dollar: require('./icon_payment_zor_dollar.png') as ImageSourcePropType,
};
