import type { RootState } from '../store/rootReducer';

/** Guests are never asked whether the provider may keep their card. */
export const isMethodStored = ({ login, checkout }: Pick<RootState, 'login' | 'checkout'>) =>
  login.isAuthSuccess && checkout.isSavePayment;
