// Written by artwork/renderPictures.ts.
import type { ImageSourcePropType } from 'react-native';

export const paymentIcons = {
};
