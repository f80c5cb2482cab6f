import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { checkLocationPermission, enableLocationServices } from '@zor/common/platform/location';
import {
  saveHasShownLocationPermissionPrompt,
  shouldAppShowLocationPermissionPrompt,
} from '@zor/common/platform/storage/locationPrompt';
import { useIsModalOpen } from '@zor/common/ui/modal/modalOrder';
import { useEffect, useState } from 'react';

import { navigate } from '../../../navigation/navigate';
import { useInterval } from '../../../navigation/useInterval';

/** A link may lead elsewhere right after the start, and the page should be seen first. */
const PROMPT_DELAY_MS = 1000;

/** Finds out whether the position may be read. The customer is asked for it once, on this screen. */
export function useLocationPermission(mayAsk: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isModalOpen = useIsModalOpen();
  const isLinkPending = useAppSelector((state) => state.branch.hasPendingNavigation);
  const isPermitted = useAppSelector((state) => state.user.locationPermissionGranted);
  const [isPromptDue, setPromptDue] = useState(false);

  useEffect(() => {
    const check = async () => {
      const isGranted = await checkLocationPermission();
      dispatch(userActions.setLocationPermission(isGranted && (await enableLocationServices())));
      if (!isGranted) setPromptDue(await shouldAppShowLocationPermissionPrompt());
    };
    void check();
  }, [dispatch]);

  const ask = async () => {
    if (isModalOpen()) return;
    setPromptDue(false);
    await saveHasShownLocationPermissionPrompt(true);
    navigate('LocationPermissionModal');
  };
  // The customer may have shared the position meanwhile, on the way to a first order.
  const isAsking = isPromptDue && !isPermitted && mayAsk && isFocused && !isLinkPending;
  useInterval(() => void ask(), isAsking ? PROMPT_DELAY_MS : undefined);
}
