import type { Member, Reward } from '../world';
import type { Region } from '../rules/totals';

export const SAMPLE_PASSWORD = 'Passw0rd1';

const newCardNumber = (id: number): string => `60143500000${String(id).padStart(5, '0')}`;

const reward = (
  code: string,
  name: string,
  details: Partial<Reward> & Pick<Reward, 'image'>,
): Reward => ({
  code,
  masterCode: code.replace(/^ANN-/, ''),
  name,
  title: `${name.toLowerCase()} your next order`,
  saving: `Save ${name.replace(/ off$/i, '')}`,
  ...details,
});

export const welcomeReward = (memberId: number): Reward =>
  reward(`WELCOME10-${memberId}`, '10% OFF', {
    masterCode: 'WELCOME10',
    image: '/images/reward-welcome.svg',
    percentOff: 10,
  });

export const coffeeReward = (code: string): Reward => ({
  code,
  masterCode: 'COFFEE',
  name: 'LOYALTY COFFEE',
  title: 'A free coffee',
  saving: 'One hot drink on us',
  image: '/images/reward-coffee.svg',
});

export const newMember = (id: number, details: Partial<Member>): Member => ({
  id,
  email: '',
  firstName: '',
  lastName: '',
  phoneNumber: '',
  verifiedEmail: false,
  verifiedMobileNumber: true,
  dateOfBirth: '',
  cardNumber: newCardNumber(id),
  storeCard: false,
  hasSavedCard: false,
  acceptedTerms: true,
  signInTypes: ['Password'],
  needsOneTimeCode: false,
  points: 0,
  dollars: 0,
  stamps: 0,
  freeCups: 0,
  rewards: [],
  usedVouchers: [],
  favourites: [],
  preferences: {
    email: 'Subscribed',
    sms: 'Unsubscribed',
    'push-notification': 'Subscribed',
  },
  ...details,
});

const annsFavourite = {
  favouriteId: 'f-1',
  label: 'Friday burrito',
  basketItems: [
    {
      id: 2002,
      name: 'Chicken Burrito Large',
      vuviGUID: 'g-1',
      quantity: 1,
      addFillings: [602],
      addModifiers: [501],
      extraModifiers: [505],
      removeModifiers: [521],
    },
    {
      id: 2301,
      name: 'Regular Meal',
      vuviGUID: 'g-1',
      quantity: 1,
      addFillings: [],
      addModifiers: [],
      extraModifiers: [],
      removeModifiers: [],
      parts: [
        [4001, 'Small Fries', [525]] as const,
        [4004, 'Regular Lemonade', []] as const,
      ].map(([id, name, removeModifiers]) => ({
        id,
        name,
        vuviGUID: 'g-1',
        quantity: 1,
        addFillings: [],
        addModifiers: [],
        extraModifiers: [],
        removeModifiers,
      })),
    },
  ],
};

/** Its meal has left the menu. */
const ottosFavourite = {
  favouriteId: 'f-2',
  label: 'Old lunch deal',
  basketItems: [
    { id: 2001, name: 'Chicken Burrito Regular', vuviGUID: 'g-2', quantity: 1 },
    {
      id: 2399,
      name: 'Lunch Deal',
      vuviGUID: 'g-2',
      quantity: 1,
      parts: [{ id: 4001, name: 'Small Fries', vuviGUID: 'g-2', quantity: 1 }],
    },
  ],
};

export function sampleMembers(region: Region): Member[] {
  // Numbers that both countries keep free for fiction.
  const phone = (last: number) =>
    region === 'AU' ? `+6149157000${last}` : `+1212555010${last}`;
  const common = { password: SAMPLE_PASSWORD, verifiedEmail: true, dateOfBirth: '1990-12-31' };
  return [
    newMember(1, {
      ...common,
      email: 'ann@example.com',
      firstName: 'Ann',
      lastName: 'Lee',
      phoneNumber: phone(6),
      storeCard: true,
      points: 80,
      dollars: 12.5,
      stamps: 2,
      rewards: [
        reward('ANN-5OFF', '$5 OFF', { dollarsOff: 5, image: '/images/reward-5.svg' }),
        reward('ANN-20OFF', '$20 OFF', { dollarsOff: 20, image: '/images/reward-feast.svg' }),
        reward('ANN-OLD', '$3 OFF', {
          dollarsOff: 3,
          image: '/images/reward-3.svg',
          refusal: 'This reward has expired.',
        }),
      ],
      favourites: [annsFavourite],
    }),
    newMember(2, {
      ...common,
      email: 'otp@example.com',
      firstName: 'Otto',
      lastName: 'Park',
      phoneNumber: phone(7),
      needsOneTimeCode: true,
      points: 35,
      freeCups: 1,
      favourites: [ottosFavourite],
    }),
    newMember(3, {
      ...common,
      email: 'mobile@example.com',
      firstName: 'Mo',
      lastName: 'Bell',
      phoneNumber: phone(8),
      verifiedMobileNumber: false,
      signInTypes: ['Password', 'Apple'],
    }),
    newMember(4, {
      ...common,
      email: 'fresh@example.com',
      firstName: 'Fay',
      lastName: 'Reed',
      phoneNumber: phone(9),
    }),
  ];
}
