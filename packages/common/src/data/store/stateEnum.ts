/** The slices that effects read by name. */
export const StateEnum = {
  analytics: 'analytics',
  cart: 'cart',
  checkout: 'checkout',
  favourite: 'favourite',
  guest: 'guest',
  login: 'login',
  loyalty: 'loyalty',
  menu: 'menu',
  order: 'order',
  registration: 'registration',
  registrationDetails: 'registrationDetails',
  social: 'social',
  store: 'store',
  user: 'user',
  promo: 'promo',
} as const;
