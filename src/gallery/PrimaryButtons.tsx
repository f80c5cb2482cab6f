/*
 * Shows the black and yellow primary buttons in their states, then the spinner running and
 * stopped. A single press callback comes in from the caller and goes to every button, whatever its
 * state, so the caller sees which of them let a press through. The component holds no state of its
 * own: loading and disabled are fixed props.
 */
import { icons } from '@zor/common/ui/artwork/icons';
import {
  PrimaryBlackButton,
  PrimaryBlackButtonBackgroundColor,
} from '@zor/common/ui/buttons/PrimaryBlackButton';
import { PrimaryYellowButton } from '@zor/common/ui/buttons/PrimaryYellowButton';
import { Spinner } from '@zor/common/ui/buttons/Spinner';
import { t } from '@zor/common/texts';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { View } from 'react-native';

import { Sample } from './Sample';

/**
 * A picture as SVG text, given as icon where another sample passes an entry of icons. The
 * rectangle is 72 by 22 in a view box of 80 by 30, which leaves 4 units free on each side.
 */
const markup =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 30"><path d="M4 4h72v22H4z" fill="#ffd204"/></svg>';
/**
 * Shared by the long samples of both button kinds, so that they can be compared with the same 41
 * characters.
 */
const LONG = 'Update this item and go back to your cart';

/**
 * Disabled and loading buttons get press too; leaving it out would hide whether they hold it back.
 * The button with the markup has no buttonName, so accessibilityLabel is what names it. Both
 * samples with framed buttons set a coloured ground, against which frame and shadow can be judged.
 * The spinner keys go through String because a boolean is not a valid key type: they become "true"
 * and "false".
 */
export const PrimaryButtons = ({ press }: { press: () => void }) => (
  <>
    <Sample name="PrimaryBlackButton: plain, price, long, long with a price">
      <PrimaryBlackButton buttonName={t('UserManagement:tryAgain')} onClick={press} />
      <PrimaryBlackButton buttonName="Add to order" price={12.5} onClick={press} />
      <PrimaryBlackButton buttonName={LONG} onClick={press} />
      <PrimaryBlackButton buttonName={LONG} price={112.5} onClick={press} />
    </Sample>
    <Sample name="disabled, loading, disabled but taking presses, acting when the touch begins">
      <PrimaryBlackButton buttonName="Add to order" price={12.5} disable onClick={press} />
      <PrimaryBlackButton buttonName="Add to order" loading onClick={press} />
      <PrimaryBlackButton buttonName="Add to order" disable disguisedDisable onClick={press} />
      <PrimaryBlackButton
        buttonName="Save"
        testId="touch-start"
        useOnResponderGrant
        onClick={press}
      />
    </Sample>
    <Sample name="yellow frame, white frame with shadow, disabled" ground={CommonColors.starburst}>
      <PrimaryBlackButton buttonName="Pay" border onClick={press} />
      <PrimaryBlackButton
        buttonName="Pay"
        border
        shadow
        applySafeArea
        backgroundColor={PrimaryBlackButtonBackgroundColor.WHITE}
        onClick={press}
      />
      <PrimaryBlackButton buttonName="Pay" border disable onClick={press} />
    </Sample>
    <Sample name="PrimaryYellowButton: plain, pictures, long, small letters">
      <PrimaryYellowButton buttonName="Update order" onClick={press} />
      <PrimaryYellowButton
        buttonName="Pickup"
        icon={icons.icon_pickup}
        iconWidth={35}
        rightIcon={icons.icon_chevron_right_small}
        rightIconWidth={24}
        defaultImageType
        onClick={press}
      />
      <PrimaryYellowButton buttonName={LONG} onClick={press} />
      <PrimaryYellowButton buttonName="Other payment method" fontSize={16} onClick={press} />
    </Sample>
    <Sample name="disabled, loading">
      <PrimaryYellowButton buttonName="Update order" disable onClick={press} />
      <PrimaryYellowButton buttonName="Update order" loading onClick={press} />
    </Sample>
    <Sample name="markup, own colour, white frame" ground={CommonColors.starburst}>
      <PrimaryYellowButton
        icon={markup}
        accessibilityLabel="Order"
        backgroundColor="#2B025E"
        border
        shadow
        onClick={press}
      />
    </Sample>
    <Sample name="Spinner: running, stopped">
      <View style={{ flexDirection: 'row', gap: 16 }}>
        {[true, false].map((autoPlay) => (
          <Spinner
            key={String(autoPlay)}
            color={CommonColors.red}
            autoPlay={autoPlay}
            containerStyle={{ position: 'relative' }}
          />
        ))}
      </View>
    </Sample>
  </>
);
