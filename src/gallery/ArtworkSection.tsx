/*
 * Renders the shared artwork in three samples: icons, drawings made from markup, and pictures. The
 * icon and picture samples walk over whole maps, so an entry added to one of those maps shows up
 * without a change here, with its key as the accessibility label. The drawings are picked by hand
 * because they need different sizes and colours, and the cups come from functions, with one stamp
 * cup for each value of `CoffeeCupState`.
 */
import { CoffeeCupState } from '@zor/common/domain/types/loyalty';
import { freeCup, stampCup } from '@zor/common/ui/artwork/coffeeCups';
import { Drawing } from '@zor/common/ui/artwork/Drawing';
import { drawings } from '@zor/common/ui/artwork/drawings';
import { icons } from '@zor/common/ui/artwork/icons';
import { paymentIcons } from '@zor/common/ui/artwork/icons/payment-icons';
import { images } from '@zor/common/ui/artwork/images';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { Image } from 'react-native';

import { appIcons } from '../assets/icons';
import { Row, Sample } from './Sample';

const cup = { width: 46, height: 52 };

/**
 * App icons are spread after the shared ones, so on an equal name the app's icon replaces the
 * shared one and is drawn once. Payment icons are mapped in a list of their own, where an equal
 * name would not clash as a key.
 */
export const ArtworkSection = () => (
  <>
    <Sample name="icons">
      <Row>
        {Object.entries({ ...icons, ...appIcons }).map(([name, source]) => (
          <Image key={name} source={source} accessibilityLabel={name} />
        ))}
        {Object.entries(paymentIcons).map(([name, source]) => (
          <Image key={name} source={source} accessibilityLabel={name} />
        ))}
      </Row>
    </Sample>
    <Sample name="drawings, coffee cups">
      <Row>
        <Drawing markup={drawings.house} width={32} height={32} color={CommonColors.midGrey} />
        <Drawing markup={drawings.person} width={32} height={32} color={CommonColors.darkGrey} />
        <Drawing markup={drawings.order} width={80} height={30} />
        {Object.values(CoffeeCupState).map((state) => (
          <Drawing key={state} markup={stampCup('3', state)} {...cup} />
        ))}
        <Drawing markup={freeCup(1, true)} {...cup} />
        <Drawing markup={freeCup(0, false)} {...cup} />
      </Row>
    </Sample>
    <Sample name="pictures" ground={CommonColors.lightGrey}>
      <Row>
        {Object.entries(images).map(([name, source]) => (
          <Image
            key={name}
            source={source}
            resizeMode="contain"
            accessibilityLabel={name}
            style={{ width: 150, height: 120 }}
          />
        ))}
      </Row>
    </Sample>
  </>
);
