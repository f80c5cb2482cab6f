/*
 * Lets a member choose which ways of sending offers and news are switched on. useSubscriptions
 * holds the choices, loads and saves them; the container turns them into switches and decides
 * which dialogs appear. If the choices are unknown, an error with a retry takes the place of the
 * page. Leaving with unsaved changes asks first whether to save or ignore them.
 */
import { BrazeSubscriptionGroupType } from '@zor/common/domain/types/user';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { NotificationsOffDialog } from '@zor/common/ui/dialog/NotificationsOffDialog';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { AppText } from '@zor/common/ui/text/AppText';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '../../../navigation/navigate';
import { useMembersOnly } from '../../../navigation/useMembersOnly';
import { useSubscriptions } from './useSubscriptions';

/**
 * The row does not remember its state; checkboxState has to change for the switch to stay where it
 * was put.
 */
interface CheckboxWithTitleProps {
  title: string;
  description?: string;
  checkboxState: boolean;
  onCheckboxPressed: (isOn: boolean) => void;
}

/**
 * Asks for the opposite of the state passed in and ignores the value the switch reports, so the
 * parent's state decides: at false, a tap asks for true. The description appears only if there is
 * one.
 */
export const CheckboxWithTitle = ({
  title,
  description,
  checkboxState,
  onCheckboxPressed,
}: CheckboxWithTitleProps) => (
  <View style={styles.boxRow}>
    <View style={styles.boxLine}>
      <AppText style={styles.boxTitle}>{title}</AppText>
      <OnOffSwitch
        label={title}
        value={checkboxState}
        onValueChange={() => onCheckboxPressed(!checkboxState)}
      />
    </View>
    {description && <AppText style={styles.boxDescription}>{description}</AppText>}
  </View>
);

/**
 * Pairs of a value and its setter, one for each switch, plus the state and action of the save
 * button. The page neither compares nor stores anything itself.
 */
interface NotificationsProps {
  receiveEmails: boolean;
  receivePushNotifications: boolean;
  receiveSMS: boolean;
  setReceiveEmails: (isOn: boolean) => void;
  setReceivePushNotifications: (isOn: boolean) => void;
  setReceiveSMS: (isOn: boolean) => void;
  isSaveButtonEnabled: boolean;
  onSaveButtonPressed: () => void;
}

/** One switch for each way in which the chain may send offers and news. */
export const Notifications = (props: NotificationsProps) => {
  // Added to the padding below the button so that it clears the area the system may use at the
  // bottom edge.
  const { bottom } = useSafeAreaInsets();
  // The last block grows into the height that is left and aligns its content to the end, which
  // puts the button at the bottom of a short page. The inset changes the bottom padding alone.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <AppText role="heading" style={styles.title}>
        {t('Notifications:promotionalContent')}
      </AppText>
      <AppText style={styles.text}>{t('Notifications:promotionsDescription')}</AppText>
      <CheckboxWithTitle
        title={t('Notifications:email')}
        checkboxState={props.receiveEmails}
        onCheckboxPressed={props.setReceiveEmails}
      />
      <CheckboxWithTitle
        title={t('Notifications:pushNotifications')}
        checkboxState={props.receivePushNotifications}
        onCheckboxPressed={props.setReceivePushNotifications}
      />
      <CheckboxWithTitle
        title={t('Notifications:smsNotifications')}
        checkboxState={props.receiveSMS}
        onCheckboxPressed={props.setReceiveSMS}
      />
      <AppText style={styles.text}>{t('Notifications:pushNotificationsDescription')}</AppText>
      <View style={[styles.save, { paddingBottom: Spacing.Light + bottom }]}>
        <PrimaryBlackButton
          buttonName={t('Notifications:saveLabel')}
          disable={!props.isSaveButtonEnabled}
          onClick={props.onSaveButtonPressed}
        />
      </View>
    </ScrollView>
  );
};

/**
 * These keys select both the value in switches and the setter from choose, so a switch has to use
 * the same key for the two.
 */
const { SMS, EMAIL, PUSH_NOTIFICATIONS } = BrazeSubscriptionGroupType;

/** Which offers and news the member wants to be sent. */
export function NotificationsContainer() {
  // Raised by the callback given to useSubscriptions and lowered when the dialog about
  // switched-off notifications is closed.
  const [isPushRefused, setPushRefused] = useState(false);
  // Controls the question about unsaved changes; it says nothing about the navigation, which has
  // not happened yet.
  const [isLeaving, setLeaving] = useState(false);
  const isOpen = useMembersOnly();
  // isOpen is handed on so that the hook knows whether the screen is open to this visitor.
  const subscriptions = useSubscriptions(isOpen, () => setPushRefused(true));
  const { switches, choose, isLoading, isUnknown, hasChanges } = subscriptions;

  const onGoBack = () => {
    // Called on every press of the back button, even if the question then keeps the member on the
    // page.
    subscriptions.forgetAnswers();
    // Three cases: changes to known choices bring up the question; no changes go straight back;
    // unknown choices go back too, since the error view offers nothing that could be saved.
    if (hasChanges && !isUnknown) setLeaving(true);
    else goBack();
  };
  // The error view replaces the switches instead of showing them in a state nobody knows, and its
  // retry calls load again. choose(EMAIL) and its siblings do not switch anything while rendering;
  // they return the setter for that key. The loading overlay and the dialogs lie outside this
  // choice and can appear over either.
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
          // Closing the question returns to the page, where the overlay can show the saving. This
          // action does not go back itself, and void drops the result of save because nothing here
          // waits for it.
          action: () => {
            setLeaving(false);
            void subscriptions.save();
          },
        }}
        secondaryButton={{
          name: t('Notifications:ignoreButton'),
          action: () => {
            // The question is lowered before leaving so that it does not stay open during the step
            // back. goBack is called directly: onGoBack would see the same changes and ask again.
            setLeaving(false);
            goBack();
          },
        }}
      />
      <NotificationsOffDialog isVisible={isPushRefused} onClose={() => setPushRefused(false)} />
    </View>
  );
}

/**
 * The styles starting with box belong to the row of a switch, the rest to the page. flexGrow on
 * page is what gives save spare height to grow into; without it the button would follow right
 * after the text.
 */
const styles = StyleSheet.create({
  boxRow: { padding: Spacing.Light, borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
  boxLine: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  boxTitle: { ...Typography.titleThree, flex: 1 },
  boxDescription: { ...Typography.bodyTwo, marginTop: Spacing.Thin, color: Colors.midGrey },
  page: { flexGrow: 1 },
  title: { ...Typography.titleTwo, marginVertical: Spacing.Light, marginHorizontal: Spacing.Light },
  text: { ...Typography.body, padding: Spacing.Light },
  save: { flexGrow: 1, justifyContent: 'flex-end', padding: Spacing.Light },
});
