/*
 * Shows the components that report success or failure: toasts, alerts, error views and the error
 * boundary. The toasts get a box each, which keeps their layer within the sample. The alert and
 * the second error view call back into state of the section, and `Fragile` fails on demand to give
 * the boundary something to catch.
 */
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { CustomErrorBoundary } from '@zor/common/ui/feedback/CustomErrorBoundary';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { MessageToast } from '@zor/common/ui/feedback/MessageToast';
import type { MessageToastProps } from '@zor/common/ui/feedback/messageToastProps';
import { useState } from 'react';
import { View } from 'react-native';

import { Sample } from './Sample';

/**
 * The titles also serve as React keys, so they must differ.
 */
const toasts: MessageToastProps[] = [
  { title: 'Link copied', iconType: 'check' },
  { title: 'Saved as a favourite', iconType: 'heart', isShowClose: true },
  { title: "We couldn't share restaurant info. Try again later.", isRed: true, isShowClose: true },
];
// A fixed layer lies in the nearest element that is transformed.
const ownLayer = { height: 170, marginTop: -70, transform: [{ translateY: 0 }] };

/**
 * An error boundary catches what is thrown while rendering, not what is thrown in a press handler.
 * The press therefore only sets a flag, and the error is thrown by the render that follows. A
 * fresh mount starts with the flag at false and shows the button again.
 */
const Fragile = () => {
  const [isBroken, setBroken] = useState(false);
  if (isBroken) throw new Error('Broken on purpose');
  return <PrimaryBlackButton buttonName="Break it" onClick={() => setBroken(true)} />;
};

export const FeedbackSection = () => {
  // Dismissing sets this to false and nothing in the section sets it back, so the alert returns
  // when the section is mounted anew. The second alert is always visible and has no dismiss
  // handler.
  const [isAlertVisible, setAlertVisible] = useState(true);
  // Counts the calls of `onTryAgain` and shows them in the name of the sample.
  const [tries, setTries] = useState(0);
  return (
    <>
      <Sample name="MessageToast: done, favourite, long and red" gap={0}>
        {toasts.map((toast) => (
          <View key={toast.title} style={ownLayer}>
            <MessageToast {...toast} />
          </View>
        ))}
      </Sample>
      <Sample name="ErrorAlert: closable with a message, title alone">
        <ErrorAlert
          isVisible={isAlertVisible}
          title={t('LoginRegistration:authError')}
          message={t('Error:defaultErrorMessage')}
          onDismiss={() => setAlertVisible(false)}
        />
        <ErrorAlert isVisible title={t('LoginRegistration:authError')} />
      </Sample>
      <Sample name={`ErrorView: plain, with a label and a button (pressed ${tries} times)`}>
        <ErrorView message={t('Error:defaultErrorMessage')} />
        <ErrorView
          img={images.illustration_location}
          heading={t('StoreSearch:captionTitle')}
          label={t('StoreSearch:alertNoResults')}
          message={t('StoreSearch:captionCopy')}
          onTryAgain={() => setTries(tries + 1)}
        />
      </Sample>
      <Sample name="CustomErrorBoundary">
        <CustomErrorBoundary>
          <Fragile />
        </CustomErrorBoundary>
      </Sample>
    </>
  );
};
