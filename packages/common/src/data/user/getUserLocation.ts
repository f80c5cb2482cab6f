import { readPosition, type UserPosition } from '../../platform/location';
import { store } from '../store/store';
import { userActions } from './slice';

/** The customer's position, if it is known; the store learns how good the reading was. */
export const getUserLocation = async (
  { precise } = { precise: true },
): Promise<UserPosition | undefined> => {
  const reading = await readPosition(precise);
  if (reading) store.dispatch(userActions.setPreciseLocationInfo(reading.isPrecise));
  return reading?.position;
};
