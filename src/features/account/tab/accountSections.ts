import type { TextKey } from '@zor/common/texts';

import type { AccountLink } from './AccountLinks';
import type { useAccountLinks } from './useAccountLinks';

export interface Section {
  title: TextKey;
  links: AccountLink[];
}

type Roads = ReturnType<typeof useAccountLinks>;

/** What a member manages. */
export const memberSection = (
  roads: Roads,
  rewardsCount: number,
  hasPassword: boolean,
): Section => ({
  title: 'Dashboard:sectionManage',
  links: [
    {
      id: 'MyVorla',
      title: 'Dashboard:myVorlaBtn',
      onPress: roads.goToMyVorla,
      count: rewardsCount,
    },
    { id: 'UserManagement', title: 'Dashboard:personalBtn', onPress: roads.goToUserDetails },
    {
      id: 'ChangePassword',
      title: hasPassword ? 'Dashboard:chnagePassBtn' : 'Dashboard:setSigninPassBtn',
      onPress: roads.goToChangePass,
    },
  ],
});

/** What everybody finds here. */
export const commonSections = (roads: Roads, isMember: boolean): Section[] => [
  {
    title: 'Dashboard:sectionOrders',
    links: [
      {
        id: 'RecentOrdersBtn',
        title: 'Dashboard:recentOrdersBtn',
        onPress: roads.goToRecentOrders,
      },
    ],
  },
  {
    title: 'Dashboard:sectionSupport',
    links: [
      { id: 'MyZorLocations', title: 'Dashboard:restaurantsBtn', onPress: roads.goToRestaurants },
      { id: 'NutritionBtn', title: 'Dashboard:nutritionBtn', onPress: roads.goToNutrition },
      { id: 'ContactUsBtn', title: 'Dashboard:contactBtn', onPress: roads.goToContactUs },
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
              onPress: roads.goToNotifications,
            } as const,
          ]
        : []),
      { id: 'TermsBtn', title: 'Dashboard:termsBtn', onPress: roads.goToTermsConditions },
      {
        id: 'PrivacyPolicyBtn',
        title: 'Dashboard:privacyPolicyBtn',
        onPress: roads.goToPrivacyPolicy,
      },
    ],
  },
];
