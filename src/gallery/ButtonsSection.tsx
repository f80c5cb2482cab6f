import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import {
  NavigationButton,
  NavigationButtonIconSize,
} from '@zor/common/ui/buttons/NavigationButton';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import {
  PrimaryBlackButton,
  PrimaryBlackButtonBackgroundColor,
} from '@zor/common/ui/buttons/PrimaryBlackButton';
import { PrimaryYellowButton } from '@zor/common/ui/buttons/PrimaryYellowButton';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { Spinner } from '@zor/common/ui/buttons/Spinner';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { Typography } from '@zor/common/ui/theme/typography';
import { useState } from 'react';
import { Image, View } from 'react-native';
import { Sample } from './Sample';

const row = { flexDirection: 'row', alignItems: 'center', gap: 16 } as const;
const smallIcon = { width: 24, height: 24 };
const markup =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 30"><path d="M4 4h72v22H4z" fill="#171717"/></svg>';

export const ButtonsSection = () => {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      <AppText testID="presses" style={Typography.body}>{`Presses: ${presses}`}</AppText>
      <Sample name="PrimaryBlackButton">
        <PrimaryBlackButton buttonName="Add to order" onClick={press} />
      </Sample>
      <Sample name="with a price">
        <PrimaryBlackButton buttonName="Add to order" price={12.5} onClick={press} />
      </Sample>
      <Sample name="disabled">
        <PrimaryBlackButton buttonName="Add to order" price={12.5} disable onClick={press} />
      </Sample>
      <Sample name="loading">
        <PrimaryBlackButton buttonName="Add to order" loading onClick={press} />
      </Sample>
      <Sample name="acts when the touch begins">
        <PrimaryBlackButton
          buttonName="Save"
          testId="touch-start"
          useOnResponderGrant
          onClick={press}
        />
      </Sample>
      <Sample
        name="yellow frame, white frame with shadow, safe area"
        ground={CommonColors.starburst}
      >
        <View style={{ gap: 16 }}>
          <PrimaryBlackButton buttonName="Pay" border onClick={press} />
          <PrimaryBlackButton
            buttonName="Pay"
            border
            shadow
            applySafeArea
            backgroundColor={PrimaryBlackButtonBackgroundColor.WHITE}
            onClick={press}
          />
        </View>
      </Sample>
      <Sample name="PrimaryYellowButton">
        <PrimaryYellowButton buttonName="Update order" onClick={press} />
      </Sample>
      <Sample name="pictures at the left and right">
        <PrimaryYellowButton
          buttonName="Pickup"
          icon={icons.icon_pickup}
          iconWidth={35}
          rightIcon={icons.icon_chevron_right_small}
          rightIconWidth={24}
          defaultImageType
          onClick={press}
        />
      </Sample>
      <Sample name="markup, own colour, white frame" ground={CommonColors.starburst}>
        <PrimaryYellowButton icon={markup} backgroundColor="#2B025E" border shadow />
      </Sample>
      <Sample name="disabled, loading">
        <View style={{ gap: 16 }}>
          <PrimaryYellowButton buttonName="Update order" disable onClick={press} />
          <PrimaryYellowButton buttonName="Update order" loading onClick={press} />
        </View>
      </Sample>
      <Sample name="TertiaryButton: grey, white, yellow, disabled">
        <View style={{ gap: 16 }}>
          <View style={row}>
            <TertiaryButton title="Not now" onClick={press} />
            <TertiaryButton title="Cancel" bgColor="white" borderColor="yellow" onClick={press} />
          </View>
          <View style={row}>
            <TertiaryButton
              title="Pickup"
              bgColor="yellow"
              icon={icons.icon_pickup}
              onClick={press}
            />
            <TertiaryButton title="Cancel" disabled onClick={press} />
          </View>
        </View>
      </Sample>
      <Sample name="SecondaryButton: plain, price, icons, disabled, loading">
        <View style={{ gap: 16 }}>
          <SecondaryButton buttonName="Log out" onClick={press} />
          <SecondaryButton buttonName="Add a drink" price={4} onClick={press} />
          <SecondaryButton
            buttonName="Change restaurant"
            icon={<Image source={icons.icon_location} style={smallIcon} />}
            rightIcon={<Image source={icons.icon_chevron_right_small} style={smallIcon} />}
            onClick={press}
          />
          <SecondaryButton buttonName="Add a drink" price={4} disable onClick={press} />
          <SecondaryButton buttonName="Add a drink" loading onClick={press} />
        </View>
      </Sample>
      <Sample name="LinkButton: plain, bold">
        <View style={row}>
          <LinkButton buttonName="Forgot your password?" testId="link" onPress={press} />
          <LinkButton buttonName="Register" boldText onPress={press} />
        </View>
      </Sample>
      <Sample name="IconButton: back, close without shadow, small, hidden">
        <View style={row}>
          <IconButton iconImage={icons.icon_chevron_left} onPress={press} />
          <IconButton iconImage={icons.icon_close} withShadow={false} onPress={press} />
          <IconButton iconImage={icons.icon_close} size={24} onPress={press} />
          <IconButton iconImage={icons.icon_close} isHidden onPress={press} />
        </View>
      </Sample>
      <Sample name="NavigationButton" ground={CommonColors.lightestGrey}>
        <View style={{ gap: 8 }}>
          <NavigationButton
            title="Inbox"
            leftIcon={icons.icon_alert}
            rightIcon={icons.icon_chevron_right_small}
            countOfNotifications={12}
            onClick={press}
          />
          <NavigationButton
            title="Refer a friend"
            subtitle="You both get a reward"
            leftIcon={icons.icon_love}
            rightIcon={icons.icon_chevron_right_small}
            iconSize={NavigationButtonIconSize.BIG}
            onClick={press}
          />
          <NavigationButton title="Disabled" disabled onClick={press} />
        </View>
      </Sample>
      <Sample name="PressableOpacity">
        <PressableOpacity onPress={press}>
          <AppText style={Typography.body}>Any content can be pressed</AppText>
        </PressableOpacity>
      </Sample>
      <Sample name="Spinner: running, stopped">
        <View style={[row, { height: 40, gap: 60 }]}>
          <Spinner color={CommonColors.darkGrey} />
          <Spinner
            color={CommonColors.red}
            autoPlay={false}
            containerStyle={{ position: 'relative', marginLeft: 60 }}
          />
        </View>
      </Sample>
    </>
  );
};
