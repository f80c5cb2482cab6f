/*
 * Fills the shared settings dialog with texts about notifications; its owner still decides when it
 * shows and what happens on closing.
 */
import { t } from '../../texts';
import { SettingsDialog, type SettingsDialogProps } from './SettingsDialog';

export type NotificationsOffDialogProps = Pick<SettingsDialogProps, 'isVisible' | 'onClose'>;

export const NotificationsOffDialog = (props: NotificationsOffDialogProps) => (
  <SettingsDialog
    {...props}
    title={t('Notifications:turnNotificationsOn')}
    message={t('Notifications:pushNotificationsTurnedOffMessage')}
    buttonName={t('Notifications:goToSettings')}
  />
);
