import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { Header } from '@zor/common/ui/header/Header';

import { goBack } from '../../../navigation/navigate';

export const OfferHeader = ({ title, backTestId }: { title: string; backTestId?: string }) => (
  <Header
    title={title}
    leftComponent={
      <IconButton
        iconImage={icons.icon_chevron_left}
        withShadow={false}
        testID={backTestId}
        onPress={goBack}
      />
    }
  />
);
