import type { UserProfile } from '@zor/common/domain/types/user';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { Header } from '@zor/common/ui/header/Header';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Spacing } from '@zor/common/ui/theme/scales';
import { ImageBackground, ScrollView } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { DoubleTapGuard } from '../../../navigation/DoubleTapGuard';
import { hasPassword } from '../hasPassword';
import { AccountLinks } from './AccountLinks';
import { AccountSection } from './AccountSection';
import { commonSections, memberSection } from './accountSections';
import { JoinCard } from './JoinCard';
import { MemberCard } from './MemberCard';
import { TextAction } from './TextAction';
import type { useAccountLinks } from './useAccountLinks';

export interface MyZORProps {
  roads: ReturnType<typeof useAccountLinks>;
  isUserAuthenticated: boolean;
  userProfile?: UserProfile | null;
  rewardsCount: number;
  setLogoutModal: (isVisible: boolean) => void;
  onDeleteMyAccountPress: () => void;
}

/** The way into everything about the account, and what guests need too. */
export const MyZOR = ({
  roads,
  isUserAuthenticated: isMember,
  userProfile,
  ...props
}: MyZORProps) => {
  const sections = commonSections(roads, isMember);
  if (isMember) {
    sections.unshift(memberSection(roads, props.rewardsCount, hasPassword(userProfile)));
  }
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.image}>
      <Header
        title={t('Dashboard:myZorTitle')}
        leftComponent={
          isMember && (
            <DoubleTapGuard>
              <IconButton
                iconImage={appIcons.icon_barcode}
                accessibilityLabel={t('Dashboard:barCodeBtn')}
                withShadow={false}
                onPress={roads.goToBarcode}
              />
            </DoubleTapGuard>
          )
        }
      />
      {/* Another page altogether, so it starts at its top. */}
      <ScrollView
        key={isMember ? 'member' : 'guest'}
        contentContainerStyle={{ paddingBottom: Spacing.Regular }}
      >
        <AccountSection>
          {isMember ? (
            <MemberCard userProfile={userProfile} goToBarcode={roads.goToBarcode} />
          ) : (
            <>
              <JoinCard goToLogin={roads.goToLogin} />
              <AccountLinks
                links={[
                  {
                    id: 'AboutVorla',
                    title: 'Dashboard:aboutVorlaBtn',
                    onPress: roads.goToAboutVorla,
                  },
                ]}
              />
            </>
          )}
        </AccountSection>
        {sections.map(({ title, links }, position) => (
          <AccountSection
            key={title}
            title={t(title)}
            isLast={!isMember && position === sections.length - 1}
          >
            <AccountLinks links={links} />
          </AccountSection>
        ))}
        {isMember && (
          <>
            <AccountSection>
              <TextAction
                id="LogoutButton"
                title={t('Dashboard:logOutBtn')}
                onPress={() => props.setLogoutModal(true)}
              />
            </AccountSection>
            <AccountSection isLast>
              <TextAction
                id="DeleteAccountbutton"
                title={t('UserManagement:deleteAccountButton')}
                onPress={props.onDeleteMyAccountPress}
              />
            </AccountSection>
          </>
        )}
      </ScrollView>
    </ImageBackground>
  );
};
