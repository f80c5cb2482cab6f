/*
 * Draws the white save button that a form passes as its footer; the form decides when it is
 * disabled and what a press does.
 */
import { t } from '@zor/common/texts';
import {
  PrimaryBlackButton,
  PrimaryBlackButtonBackgroundColor,
} from '@zor/common/ui/buttons/PrimaryBlackButton';

interface SaveButtonProps {
  isDisabled: boolean;
  onPress: () => void;
}

/** Stands at the bottom of a form, over what scrolls. */
export const SaveButton = ({ isDisabled, onPress }: SaveButtonProps) => (
  <PrimaryBlackButton
    border
    shadow
    applySafeArea
    backgroundColor={PrimaryBlackButtonBackgroundColor.WHITE}
    buttonName={t('UserManagement:saveLabel')}
    disable={isDisabled}
    onClick={onPress}
  />
);
