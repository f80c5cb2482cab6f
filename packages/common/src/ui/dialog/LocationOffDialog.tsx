/*
 * Fills the shared settings dialog with texts about location. They come after the spread, so the
 * owner's props cannot replace them.
 */
import { t } from '../../texts';
import { SettingsDialog, type SettingsDialogProps } from './SettingsDialog';

export type LocationOffDialogProps = Pick<SettingsDialogProps, 'isVisible' | 'onClose'>;

export const LocationOffDialog = (props: LocationOffDialogProps) => (
  <SettingsDialog
    {...props}
    title={t('Dashboard:turnLocationOn')}
    message={t('Dashboard:locationDeniedMessage')}
    buttonName={t('Dashboard:goToSettings')}
  />
);
