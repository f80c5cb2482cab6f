const DASHBOARD = [
  [2, 'Current Orders'],
  [3, 'Recent Orders'],
  [4, 'Rewards'],
  [1, 'Favourites'],
  [5, 'Promotions'],
] as const;

export const appConfig = {
  dashboard: DASHBOARD.map(([id, componentName], index) => ({
    id,
    componentName,
    displayOrder: index + 1,
    channeltype: 0,
    isVisible: true,
  })),
  enableRequestCutlery: true,
  showNutritionalInformation: true,
  // A higher build than the app's own locks it behind the update dialog.
  mobileAppVersion: { minAndroidBuildNumber: 0, miniOSBuildNumber: 0 },
  nutritionUrl: 'https://example.com/nutrition/',
  termsAndConditions: 'https://example.com/terms/',
  privacyPolicy: 'https://example.com/privacy/',
  zendeskSupportFormUrl: 'https://example.com/contact/',
  referAFriend: {
    description: 'Share your link. You both get a reward.',
    rewardDescription: 'ZOR$10 each',
    expiryDate: '2027-12-31T00:00:00Z',
    stepsTitle: 'How it works',
    steps: ['Share your link', 'Your friend orders'],
    shareButtonTitle: 'SHARE',
    shareMessage: 'Lunch is on me:',
    termsConditionsTitle: 'Terms apply',
    termsConditionsUrl: 'https://example.com/terms/',
  },
};

const lunchAndDinner = {
  sectionId: 2,
  categories: [{ id: 240, displayOrder: 3 }],
  products: [{ id: 2504, displayOrder: 1 }],
  multiParts: [{ id: 2102, displayOrder: 2 }],
};
const breakfast = { sectionId: 1, products: [{ id: 1051, displayOrder: 1 }] };

export const upsellsBeforeCart = [lunchAndDinner, breakfast];

export const upsellsInCart = [
  {
    sectionId: 2,
    categories: [{ id: 241, displayOrder: 2 }],
    products: [
      { id: 2461, displayOrder: 1 },
      { id: 2502, displayOrder: 3 },
    ],
  },
  breakfast,
];
