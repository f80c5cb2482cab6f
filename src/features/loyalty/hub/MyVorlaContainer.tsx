/*
 * Shows a member's page of name, barcode link, rewards, balance and further links. The container
 * reads the store, asks for a fresh balance and supplies the ways out of the page; the view below
 * it draws what it is given and calls those functions back. Data flows one way: the effect
 * dispatches, the store changes, and the selectors render the page again.
 */
import { BarcodeSource } from '@zor/common/analytics/events';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import type { CoffeeLoyalty, Reward, UserLoyalty } from '@zor/common/domain/types/loyalty';
import type { UserProfile } from '@zor/common/domain/types/user';
import { AppSettings } from '@zor/common/platform/config';
import { openLink } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import {
  NavigationButton,
  NavigationButtonIconSize,
  type NavigationButtonProps,
} from '@zor/common/ui/buttons/NavigationButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { UserProfileName } from '@zor/common/ui/content/UserProfileName';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { appIcons } from '../../../assets/icons';
import { goBack, navigate } from '../../../navigation/navigate';
import { useMembersOnly } from '../../../navigation/useMembersOnly';
import { VorlaWithoutFutureSection } from '../cart/VorlaWithoutFutureSection';
import { RewardsCarousel } from '../rewards/RewardsCarousel';

/**
 * The view gets its ways out as functions, so it can be drawn without the store or the navigation
 * behind them.
 */
interface MyVorlaProps {
  isAuthSuccess: boolean;
  userProfile?: UserProfile | null;
  rewards: Reward[];
  /**
   * Null leaves out the whole balance card, and the coffee stamps with it, even when coffeeLoyalty
   * is there.
   */
  loyalty: UserLoyalty | null;
  coffeeLoyalty: CoffeeLoyalty | null;
  goBack: () => void;
  goToBarcode: () => void;
  goToReferAFriend: () => void;
  goToAboutVorla: () => void;
}

/**
 * The props are spread after iconSize, so BIG is only the default: the link about the programme
 * passes SMALL and gets it. With the spread first, SMALL would be lost.
 */
const Link = (props: NavigationButtonProps) => (
  <View style={styles.link}>
    <CardSticker>
      <NavigationButton iconSize={NavigationButtonIconSize.BIG} {...props} />
    </CardSticker>
  </View>
);

/** All that the loyalty programme holds for a member. */
export function MyVorla({ userProfile, loyalty, coffeeLoyalty, ...props }: MyVorlaProps) {
  // Added to the usual spacing at the end of the scrolled content, so the last link can be moved
  // clear of the screen's bottom edge.
  const { bottom } = useSafeAreaInsets();
  // The profile may be null or undefined. Spreading it then adds no props to the name and does not
  // throw, and the optional chaining does the same service for brazeId.
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.image}>
      <Header
        title={t('Loyalty:myVorlaTitle')}
        leftComponent={<BackButton onPress={props.goBack} />}
      />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + Spacing.Light }}>
        <View style={styles.name}>
          <UserProfileName {...userProfile} />
        </View>
        <Link
          title={t('Dashboard:barCodeBtn')}
          rightIcon={appIcons.icon_barcode}
          testId="BarcodeBtn"
          onClick={props.goToBarcode}
        />
        <RewardsCarousel
          isUserAuthenticated={props.isAuthSuccess}
          rewards={props.rewards}
          brazeId={userProfile?.brazeId ?? ''}
          horizontalMode
        />
        {loyalty && (
          <View style={styles.link}>
            <VorlaWithoutFutureSection loyalty={loyalty} coffeeLoyalty={coffeeLoyalty} />
          </View>
        )}
        <Link
          title={t('Loyalty:referTitle')}
          subtitle={t('Loyalty:earnMoreLabel')}
          rightIcon={appIcons.icon_friends}
          testId="Refer a friend"
          onClick={props.goToReferAFriend}
        />
        <Link
          title={t('Loyalty:aboutVorlaButton')}
          subtitle={t('Loyalty:aboutVorlaLabel')}
          rightIcon={appIcons.icon_open_in_browser}
          iconSize={NavigationButtonIconSize.SMALL}
          testId="AboutVorlaBtn"
          onClick={props.goToAboutVorla}
        />
      </ScrollView>
    </ImageBackground>
  );
}

/**
 * Passes the store's state and the navigation on to MyVorla.
 */
export function MyVorlaContainer() {
  const dispatch = useAppDispatch();
  const userProfile = useAppSelector((state) => state.user.profile);
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  // Selects the whole loyalty slice, so any change in it renders this container again, even in a
  // field that is not used here. The balance card is memoised and skips such renders while its own
  // two props are unchanged.
  const { rewards, loyalty, coffeeLoyalty } = useAppSelector((state) => state.loyalty);

  useMembersOnly('Home');

  // Runs after the first render and, as dispatch stays the same, once for each mount. Until the
  // answer arrives the page shows what the store already holds.
  useEffect(() => {
    dispatch(loyaltyActions.getUserLoyalty());
  }, [dispatch]);

  // The barcode screen is told its source, MyVorla. The void drops the result of openLink, so the
  // handler returns nothing.
  return (
    <MyVorla
      isAuthSuccess={isAuthSuccess}
      userProfile={userProfile}
      rewards={rewards}
      loyalty={loyalty}
      coffeeLoyalty={coffeeLoyalty}
      goBack={goBack}
      goToBarcode={() => navigate('Barcode', { source: BarcodeSource.MyVorla })}
      goToReferAFriend={() => navigate('ReferAFriend')}
      goToAboutVorla={() => void openLink(AppSettings.brandSiteUrl)}
    />
  );
}

const styles = StyleSheet.create({
  name: { padding: Spacing.Light, paddingBottom: 0 },
  link: { marginTop: Spacing.Light, marginHorizontal: Spacing.Light },
});
