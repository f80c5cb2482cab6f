import { Events, LoginOrJoinSource } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import type { CoffeeLoyalty, UserLoyalty } from '@zor/common/domain/types/loyalty';
import type { UserProfile } from '@zor/common/domain/types/user';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { t } from '@zor/common/texts';
import { Animation } from '@zor/common/ui/animation/Animation';
import { animations } from '@zor/common/ui/artwork/animations';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { lazyPart } from '../../../navigation/lazyPart';
import { navigate } from '../../../navigation/navigate';
import { VorlaPointsView } from '../../loyalty/cart/VorlaPointsView';
import { memberCardColour } from '../../loyalty/cart/memberCardColour';
import type { CoffeeLoyaltyInfoProps } from '../../loyalty/coffee/CoffeeLoyaltyInfo';
import { useFirstLoading } from '../useFirstLoading';
import { LoyaltySpinner } from './LoyaltySpinner';

/** For members only, whose card keeps its room. */
const CoffeeLoyaltyInfo = lazyPart<CoffeeLoyaltyInfoProps>(
  async () => (await import('../../loyalty/coffee/CoffeeLoyaltyInfo')).CoffeeLoyaltyInfo,
);

const loginOrJoin = () => {
  AnalyticsInstance?.trackEvent(Events.LoginOrJoin, { screen_origin: LoginOrJoinSource.Homepage });
  navigate('Login', { loginNavigatesTo: 'Home' });
};

/** Invites a guest into the loyalty programme. */
const JoinCard = () => (
  <CardSticker>
    <View style={styles.card}>
      <AppText role="heading" style={Typography.titleThree}>
        {t('Dashboard:ctaTitle')}
      </AppText>
      <AppText style={styles.text}>{t('Dashboard:ctaCopy')}</AppText>
      <PrimaryBlackButton buttonName={t('Dashboard:ctaBtn')} onClick={loginOrJoin} />
    </View>
  </CardSticker>
);

interface MemberCardProps {
  userProfile?: UserProfile | null;
  loyalty: UserLoyalty | null;
  coffeeLoyalty: CoffeeLoyalty | null;
  loading?: boolean;
  /** The balance was asked for in vain. */
  hasFailed?: boolean;
  goToCoffee: () => void;
  onRetry: () => void;
}

/** Greets a member with the balance and the coffee stamps. */
function MemberCard({
  userProfile,
  loyalty,
  coffeeLoyalty,
  loading = true,
  hasFailed = false,
  goToCoffee,
  onRetry,
}: MemberCardProps) {
  const isCoffeeOn = useFeatureIsOn(FeatureFlags.COFFEE_LOYALTY);
  const bgColor = memberCardColour(Colors.darkGrey);
  const noData = hasFailed && !loading && !loyalty;
  // Also before anybody has asked.
  const isLoading = !noData && !loyalty && !coffeeLoyalty;
  const isArriving = useFirstLoading(loading) || !loyalty;
  const known = userProfile?.loyalty;

  return (
    <CardSticker bgColor={bgColor}>
      <View style={styles.balance}>
        <View style={styles.greeting}>
          <AppText style={styles.title} {...testId('AccountGreeting')}>
            {t('Dashboard:accountLoggedTitle', { userName: userProfile?.firstName })}
          </AppText>
          <View style={styles.figure}>
            {!isLoading && !noData && (
              <Animation source={animations.greeting} loop={false} progress={1} />
            )}
          </View>
        </View>
        <VorlaPointsView
          userLoyaltyPoints={loyalty?.actualPointsBalance ?? known?.actualPointsBalance ?? 0}
          userLoyaltyDollar={loyalty?.actualDollarsBalance ?? known?.actualDollarsBalance ?? 0}
        />
      </View>
      {(isCoffeeOn ? coffeeLoyalty || isArriving : isLoading || noData) && (
        <View style={styles.coffee}>
          {isCoffeeOn && coffeeLoyalty && (
            <CoffeeLoyaltyInfo loyalty={coffeeLoyalty} onClick={goToCoffee} />
          )}
        </View>
      )}
      <LoyaltySpinner {...{ isLoading, noData, bgColor, onRetry }} />
    </CardSticker>
  );
}

export interface DashboardVorlaSectionProps extends MemberCardProps {
  isUserAuthenticated: boolean;
}

/** What the loyalty programme has for the customer. */
export const DashboardVorlaSection = ({
  isUserAuthenticated,
  ...member
}: DashboardVorlaSectionProps) => (isUserAuthenticated ? <MemberCard {...member} /> : <JoinCard />);

const styles = StyleSheet.create({
  card: { padding: Spacing.Light },
  text: { ...Typography.bodyTwo, marginVertical: Spacing.Thin },
  balance: { padding: Spacing.Light },
  greeting: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { ...Typography.titleTwo, flexShrink: 1, color: Colors.white },
  figure: {
    width: 72,
    height: 120,
    marginTop: -22,
    marginRight: -18,
    marginBottom: -8,
    marginLeft: -8,
  },
  coffee: {
    // As high as a stamp card: nothing below moves when it arrives.
    minHeight: 96,
    padding: Spacing.Light,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderGrey,
  },
});
