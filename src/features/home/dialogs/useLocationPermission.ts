import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { checkLocationPermission, enableLocationServices } from '@zor/common/platform/location';
import {
  saveHasShownLocationPermissionPrompt,
  shouldAppShowLocationPermissionPrompt,
} from '@zor/common/platform/storage/locationPrompt';
import { useEffect, useState } from 'react';

import { navigate } from '../../../navigation/navigate';

/** A link may lead elsewhere right after the start, and the page should be seen first. */
const PROMPT_DELAY_MS = 1000;

/** Finds out whether the position may be read. The customer is asked for it once, on this screen. */
export function useLocationPermission(mayAsk: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLinkPending = useAppSelector((state) => state.branch.hasPendingNavigation);
  const [isPromptDue, setPromptDue] = useState(false);

  useEffect(() => {
    const check = async () => {
      const isPermitted = await checkLocationPermission();
      dispatch(userActions.setLocationPermission(isPermitted && (await enableLocationServices())));
      if (!isPermitted) setPromptDue(await shouldAppShowLocationPermissionPrompt());
    };
    void check();
  }, [dispatch]);

  useEffect(() => {
    if (!isPromptDue || !mayAsk || !isFocused || isLinkPending) return;
    const timer = setTimeout(async () => {
      setPromptDue(false);
      await saveHasShownLocationPermissionPrompt(true);
      navigate('LocationPermissionModal');
    }, PROMPT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isPromptDue, mayAsk, isFocused, isLinkPending]);
}
