/*
 * Puts the member's name above a card with the button to the barcode, and leaves the navigation to
 * the caller.
 */
import type { UserProfile } from '@zor/common/domain/types/user';
import { t } from '@zor/common/texts';
import {
  NavigationButton,
  NavigationButtonIconSize,
} from '@zor/common/ui/buttons/NavigationButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { UserProfileName } from '@zor/common/ui/content/UserProfileName';
import { Spacing } from '@zor/common/ui/theme/scales';
import { View } from 'react-native';

import { appIcons } from '../../../assets/icons';

export interface MemberCardProps {
  /**
   * While it is null or undefined, only the name and its margin are left out. The barcode button
   * stays, so a member can reach it before the profile is there.
   */
  userProfile?: UserProfile | null;
  goToBarcode: () => void;
}

/** Who is signed in, and the barcode that the restaurant scans. */
export const MemberCard = ({ userProfile, goToBarcode }: MemberCardProps) => (
  <>
    {userProfile && (
      <View style={{ marginBottom: Spacing.Thin }}>
        <UserProfileName {...userProfile} />
      </View>
    )}
    <CardSticker>
      <NavigationButton
        testId="BarcodeBtn"
        title={t('Dashboard:barCodeBtn')}
        rightIcon={appIcons.icon_barcode}
        iconSize={NavigationButtonIconSize.BIG}
        onClick={goToBarcode}
      />
    </CardSticker>
  </>
);
