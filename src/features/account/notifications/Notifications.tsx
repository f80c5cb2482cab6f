/*
 * Lays out the page with the switches for email, push notifications and SMS, and the button that
 * saves them. State and saving belong to the parent: a switch reports the wanted value at once,
 * and nothing is sent until the button is pressed.
 */
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CheckboxWithTitle } from './CheckboxWithTitle';

/**
 * Every value comes with its own setter. A setter receives the wanted state, not a request to
 * toggle, so the parent can store it directly.
 */
export interface NotificationsProps {
  receiveEmails: boolean;
  receivePushNotifications: boolean;
  receiveSMS: boolean;
  setReceiveEmails: (isOn: boolean) => void;
  setReceivePushNotifications: (isOn: boolean) => void;
  setReceiveSMS: (isOn: boolean) => void;
  /**
   * Says whether there is something to save; the parent decides, as the page does not compare
   * values.
   */
  isSaveButtonEnabled: boolean;
  onSaveButtonPressed: () => void;
}

/** One switch for each way in which the chain may send offers and news. */
export const Notifications = (props: NotificationsProps) => {
  // The inset at the bottom of the screen, taken up by the system on some devices and 0 on others.
  const { bottom } = useSafeAreaInsets();
  // The inset is added to the usual padding: 34 gives Spacing.Light + 34, 0 leaves the usual
  // distance. It comes after styles.save in the array, and paddingBottom outranks padding, so the
  // other sides stay as they are.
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
 * Both page and save grow: on a tall screen the content fills the scroll view and the button sits
 * at the bottom, while on a small one it scrolls along with the text.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  title: { ...Typography.titleTwo, marginVertical: Spacing.Light, marginHorizontal: Spacing.Light },
  text: { ...Typography.body, padding: Spacing.Light },
  save: { flexGrow: 1, justifyContent: 'flex-end', padding: Spacing.Light },
});
