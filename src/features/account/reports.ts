/*
 * Sends what happens in the account to two places: the message toast in the user state, and
 * analytics. The functions take the whole store, so they can be called outside of components and
 * read the state at the moment of the call.
 */
import { updateUserAccountPayload } from '@zor/common/analytics/payloads/account';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { chainPages } from '@zor/common/data/dashboard/chainPages';
import type { AppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import { openLink } from '@zor/common/platform/links';
import { t, type TextKey } from '@zor/common/texts';

/** Tells the customer that something is done. */
export const reportSuccess = ({ dispatch }: AppStore, title: TextKey) =>
  dispatch(userActions.setMessageToast({ title: t(title), iconType: 'check' }));

/**
 * An empty message counts as none, because of ||, and gets the default heading as well.
 */
export const reportFailure = ({ dispatch }: AppStore, message?: string) =>
  dispatch(
    userActions.setMessageToast({
      title: message || t('Error:defaultErrorHeading'),
      iconType: 'alert',
    }),
  );

/** Tells analytics once which details the member has changed. */
export function reportChangedDetails({ dispatch, getState }: AppStore) {
  const { updateUserAccountState } = getState().analytics;
  // Nothing is recorded when no detail has changed, or when an earlier call has already reported
  // it.
  if (!updateUserAccountState) return;
  const payload = updateUserAccountPayload(updateUserAccountState);
  AnalyticsInstance?.trackEvent(Events.UpdateDetails, payload);
  // Clearing the record is what makes a second call return early. It happens even without an
  // analytics instance, so the changes are not kept for later.
  dispatch(AnalyticsAction.setUpdateUserAccountToState(null));
}

export function openContactPage({ getState }: AppStore) {
  AnalyticsInstance?.trackEvent(Events.ViewContactUs, { source: 'ContactUs' });
  void openLink(chainPages(getState()).contact);
}
