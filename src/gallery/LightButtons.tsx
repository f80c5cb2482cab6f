/*
 * Renders the lighter button kinds in their variants: tertiary, secondary, link, icon and
 * navigation buttons, and a bare pressable area. All of them get the same `press` from the parent,
 * which counts the calls, so a press on one can be checked by the number at the top of the
 * section.
 */
import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import {
  NavigationButton,
  NavigationButtonIconSize,
} from '@zor/common/ui/buttons/NavigationButton';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { CommonTypography } from '@zor/common/ui/theme/typography';
import { Image } from 'react-native';

import { Row, Sample } from './Sample';

/**
 * Needed where an icon is passed as a finished element, since the button then receives an image
 * that must bring its own size.
 */
const small = { width: 24, height: 24 };
/**
 * `SecondaryButton` is given rendered elements for its icons, unlike the tertiary, icon and
 * navigation buttons, which are given the image source itself. The two are not interchangeable
 * here.
 */
const pin = <Image source={icons.icon_location} style={small} />;
const chevron = <Image source={icons.icon_chevron_right_small} style={small} />;
/**
 * Long enough to put wrapping and cutting to the test. It is used with and without a limit of one
 * line, between two icons, and with more words added beside a price.
 */
const LONG = 'Choose another restaurant near you';

/**
 * Disabled, loading and hidden buttons get `press` too, so a rising count would reveal one that
 * still reacts. In the tertiary sample the two long titles share a row and so compete for its
 * width, one free to wrap and one held to a single line. The secondary buttons repeat the price of
 * 4 on a plain, a disabled and a long button, to show how it fits in each case. The navigation
 * buttons go from a short title with a count of 12, over a long title with subtitle and big icon,
 * to one without icons.
 */
export const LightButtons = ({ press }: { press: () => void }) => (
  <>
    <Sample name="TertiaryButton: grey, white with a frame, yellow with an icon, disabled, long">
      <Row>
        <TertiaryButton title="Not now" onClick={press} />
        <TertiaryButton title="Cancel" bgColor="white" borderColor="yellow" onClick={press} />
      </Row>
      <Row>
        <TertiaryButton title="Pickup" bgColor="yellow" icon={icons.icon_pickup} onClick={press} />
        <TertiaryButton title="Cancel" disabled onClick={press} />
      </Row>
      <Row>
        <TertiaryButton title={LONG} bgColor="transparent" borderColor="grey" onClick={press} />
        <TertiaryButton title={LONG} numberOfLines={1} onClick={press} />
      </Row>
    </Sample>
    <Sample name="SecondaryButton: plain, price, icons, coloured, disabled, loading">
      <SecondaryButton buttonName="Log out" onClick={press} />
      <SecondaryButton buttonName="Add a drink" price={4} onClick={press} />
      <SecondaryButton buttonName={LONG} icon={pin} rightIcon={chevron} onClick={press} />
      <SecondaryButton buttonName="LEAVE" buttonColor={CommonColors.yellow} onClick={press} />
      <SecondaryButton buttonName="Add a drink" price={4} disable onClick={press} />
      <SecondaryButton buttonName="Add a drink" loading onClick={press} />
      <SecondaryButton buttonName={`${LONG}, or the one you know`} price={4} onClick={press} />
    </Sample>
    <Sample name="LinkButton: plain, bold">
      <Row>
        <LinkButton buttonName="Forgot your password?" testId="link" onPress={press} />
        <LinkButton buttonName="Register" boldText onPress={press} />
      </Row>
    </Sample>
    <Sample name="IconButton: back, close without shadow, small, hidden">
      <Row>
        <IconButton iconImage={icons.icon_chevron_left} onPress={press} />
        <IconButton iconImage={icons.icon_close} withShadow={false} onPress={press} />
        <IconButton iconImage={icons.icon_close} size={24} onPress={press} />
        <IconButton iconImage={icons.icon_close} isHidden onPress={press} />
      </Row>
    </Sample>
    <Sample name="NavigationButton" ground={CommonColors.lightestGrey}>
      <NavigationButton
        title="Inbox"
        leftIcon={icons.icon_alert}
        rightIcon={icons.icon_chevron_right_small}
        countOfNotifications={12}
        onClick={press}
      />
      <NavigationButton
        title="Refer a friend who has never ordered from us before"
        subtitle="You both get a reward once the first order was picked up"
        leftIcon={icons.icon_love}
        rightIcon={icons.icon_chevron_right_small}
        iconSize={NavigationButtonIconSize.BIG}
        countOfNotifications={3}
        onClick={press}
      />
      <NavigationButton title="Disabled" disabled onClick={press} />
    </Sample>
    <Sample name="PressableOpacity">
      <PressableOpacity onPress={press}>
        <AppText style={CommonTypography.body}>Any content can be pressed</AppText>
      </PressableOpacity>
    </Sample>
  </>
);
