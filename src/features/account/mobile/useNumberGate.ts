/*
 * Decides what going back does on the number screen: members with a verified number leave, for
 * others the flag is raised that asks them to verify. The header gets the returned function, while
 * the effect covers the swipe gesture and the system's back button.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { subscribeToBackButton } from '@zor/common/platform/backButton';
import { useEffect } from 'react';

import { goBack } from '../../../navigation/navigate';

/**
 * Going back, for members who have a verified number. All others are asked again: they verify it
 * or sign out.
 */
export function useNumberGate() {
  const { dispatch } = useAppStore();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isOpen = useAppSelector((state) => !!state.user.profile?.verifiedMobileNumber);

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: isOpen });
    // A screen that is covered by another stays mounted, so without the focus check it would catch
    // back presses meant for the one in front.
    if (isOpen || !isFocused) return;
    return subscribeToBackButton(() => {
      dispatch(userActions.setShowMobileVerifyModal(true));
      // By React Native's convention true marks the press as handled, so the default step back
      // does not follow.
      return true;
    });
  }, [dispatch, navigation, isFocused, isOpen]);

  return () => {
    if (isOpen) goBack();
    else dispatch(userActions.setShowMobileVerifyModal(true));
  };
}
