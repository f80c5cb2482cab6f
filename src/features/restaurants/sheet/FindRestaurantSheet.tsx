import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { View } from 'react-native';

import { FindRestaurant, type FindRestaurantProps } from './FindRestaurant';

export interface FindRestaurantSheetProps extends FindRestaurantProps {
  isVisible: boolean;
  onClose: () => void;
}

/** `FindRestaurant` rising from the bottom of the screen; the last restaurant takes more room. */
export function FindRestaurantSheet({ isVisible, onClose, ...content }: FindRestaurantSheetProps) {
  return (
    <BottomModal visible={isVisible} onCloseModal={onClose}>
      <View style={{ width: '100%', height: content.lastStore ? 330 : 240 }}>
        <FindRestaurant {...content} />
      </View>
    </BottomModal>
  );
}
