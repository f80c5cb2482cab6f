import { BrazeSubscriptionGroupType } from '@zor/common/domain/types/user';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { NotificationsOffDialog } from '@zor/common/ui/dialog/NotificationsOffDialog';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { useState } from 'react';
import { ImageBackground, View } from 'react-native';

import { goBack } from '../../../navigation/navigate';
import { useMembersOnly } from '../../../navigation/useMembersOnly';
import { Notifications } from './Notifications';
import { useSubscriptions } from './useSubscriptions';

const { SMS, EMAIL, PUSH_NOTIFICATIONS } = BrazeSubscriptionGroupType;

/** Which offers and news the member wants to be sent. */
export function NotificationsContainer() {
  const [isPushRefused, setPushRefused] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const isOpen = useMembersOnly();
  const subscriptions = useSubscriptions(isOpen, () => setPushRefused(true));
  const { switches, choose, isLoading, isUnknown, hasChanges } = subscriptions;

  const onGoBack = () => {
    subscriptions.forgetAnswers();
    if (hasChanges && !isUnknown) setLeaving(true);
    else goBack();
  };
  return (
    <View style={{ flex: 1 }}>
      <Header
        title={t('Dashboard:dropdownNotifications')}
        leftComponent={<BackButton onPress={onGoBack} />}
      />
      <ImageBackground source={images.main_bg} style={MainBgStyle.image}>
        {isUnknown ? (
          <ErrorView message={t('Error:defaultErrorMessage')} onTryAgain={subscriptions.load} />
        ) : (
          <Notifications
            receiveEmails={switches[EMAIL]}
            receivePushNotifications={switches[PUSH_NOTIFICATIONS]}
            receiveSMS={switches[SMS]}
            setReceiveEmails={choose(EMAIL)}
            setReceivePushNotifications={choose(PUSH_NOTIFICATIONS)}
            setReceiveSMS={choose(SMS)}
            isSaveButtonEnabled={hasChanges}
            onSaveButtonPressed={subscriptions.save}
          />
        )}
      </ImageBackground>
      <LoadingScreen fullscreen loading={isLoading} />
      <ModalWithButton
        isVisible={isLeaving}
        showCloseButton={false}
        onModalClose={() => setLeaving(false)}
        image={images.illustration_error_question}
        title={t('Notifications:saveChangesTitle')}
        message={t('Notifications:saveChangesDescriptions')}
        primaryButton={{
          name: t('Notifications:saveUpdatesButton'),
          action: () => {
            setLeaving(false);
            void subscriptions.save();
          },
        }}
        secondaryButton={{
          name: t('Notifications:ignoreButton'),
          action: () => {
            setLeaving(false);
            goBack();
          },
        }}
      />
      <NotificationsOffDialog isVisible={isPushRefused} onClose={() => setPushRefused(false)} />
    </View>
  );
}
