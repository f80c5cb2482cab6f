import type { TextKey } from '@zor/common/texts';

import type { AccountLink } from './AccountLinks';
import type { useAccountLinks } from './useAccountLinks';

export interface Section {
  title: TextKey;
  links: AccountLink[];
}

type AccountActions = ReturnType<typeof useAccountLinks>;

/** What a member manages. */
export const memberSection = (
  actions: AccountActions,
  rewardsCount: number,
  hasPassword: boolean,
): Section => ({
  title: 'Dashboard:sectionManage',
  links: [
    {
      id: 'MyVorla',
      title: 'Dashboard:myVorlaBtn',
      onPress: actions.goToMyVorla,
      count: rewardsCount,
    },
    { id: 'UserManagement', title: 'Dashboard:personalBtn', onPress: actions.goToUserDetails },
    {
      id: 'ChangePassword',
      title: hasPassword ? 'Dashboard:chnagePassBtn' : 'Dashboard:setSigninPassBtn',
      onPress: actions.goToChangePass,
    },
  ],
});

/** What everybody finds here. */
export const commonSections = (actions: AccountActions, isMember: boolean): Section[] => [
  {
    title: 'Dashboard:sectionOrders',
    links: [
      {
        id: 'RecentOrdersBtn',
        title: 'Dashboard:recentOrdersBtn',
        onPress: actions.goToRecentOrders,
      },
    ],
  },
  {
    title: 'Dashboard:sectionSupport',
    links: [
      { id: 'MyZorLocations', title: 'Dashboard:restaurantsBtn', onPress: actions.goToRestaurants },
      { id: 'NutritionBtn', title: 'Dashboard:nutritionBtn', onPress: actions.goToNutrition },
      { id: 'ContactUsBtn', title: 'Dashboard:contactBtn', onPress: actions.goToContactUs },
    ],
  },
  {
    title: 'Dashboard:sectionSettings',
    links: [
      ...(isMember
        ? [
            {
              id: 'notificationsBtn',
              title: 'Dashboard:notificationsBtn',
              onPress: actions.goToNotifications,
            } as const,
          ]
        : []),
      { id: 'TermsBtn', title: 'Dashboard:termsBtn', onPress: actions.goToTermsConditions },
      {
        id: 'PrivacyPolicyBtn',
        title: 'Dashboard:privacyPolicyBtn',
        onPress: actions.goToPrivacyPolicy,
      },
    ],
  },
];
