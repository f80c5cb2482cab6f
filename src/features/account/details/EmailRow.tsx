/*
 * Shows the member's email address in a field that cannot be typed into and, while the address is
 * unverified, a button below it that asks for verification. The row keeps one flag of its own;
 * changing and verifying the address are left to the parent's callbacks.
 */
import type { UserProfile } from '@zor/common/domain/types/user';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { hasPassword } from '../hasPassword';

export interface EmailRowProps {
  userProfile?: UserProfile | null;
  goToEmailUpdate: () => void;
  onVerifyEmail: () => void;
}

/** The address. Who signs in with it can change it; one that is not verified yet can be. */
export const EmailRow = ({ userProfile, goToEmailUpdate, onVerifyEmail }: EmailRowProps) => {
  // Set by the first tap and never set back here, so the button stays hidden until the row is
  // mounted anew, whatever comes of the request.
  const [isVerifyAsked, setVerifyAsked] = useState(false);
  // hasPassword gives undefined until the profile has an id, and !undefined is true, so the edit
  // control is hidden while the profile loads as well as for members without a password.
  return (
    <>
      <FormInput
        isDisabled
        isBorderBottomOnly
        name={t('UserManagement:emailLabel')}
        value={userProfile?.email ?? ''}
        hideEdit={!hasPassword(userProfile)}
        onEdit={goToEmailUpdate}
      />
      {!isVerifyAsked && !!userProfile && !userProfile.verifiedEmail && (
        <View style={styles.verify}>
          <PrimaryBlackButton
            testId="VerifyEmailAddressButton"
            buttonName={t('UserManagement:verifyEmailAddressButton')}
            onClick={() => {
              setVerifyAsked(true);
              onVerifyEmail();
            }}
          />
          <GradientLine />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({ verify: { gap: Spacing.Regular, marginBottom: 30 } });
