/*
 * Draws the account page for guests and for members from one list of sections. A guest gets the
 * card for joining, a link about the programme and the common sections. A member gets the name and
 * barcode, a section of their own before the common ones, and at the end the buttons for logout
 * and deletion. The component keeps no state: navigation comes in through actions, and the two
 * buttons at the end only call back to the parent, which owns the dialogs.
 */
import type { UserProfile } from '@zor/common/domain/types/user';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { Header } from '@zor/common/ui/header/Header';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { hasPassword } from '../hasPassword';
import { AccountLinks } from './AccountLinks';
import { commonSections, memberSection } from './accountSections';
import { JoinCard } from './JoinCard';
import { MemberCard } from './MemberCard';
import type { useAccountLinks } from './useAccountLinks';

interface AccountSectionProps {
  title?: string;
  /** No line below. */
  isLast?: boolean;
  children: ReactNode;
}

/**
 * Draws the line below unless isLast is set, so each section is divided from the next one by
 * default.
 */
const AccountSection = ({ title, isLast, children }: AccountSectionProps) => (
  <View style={[styles.section, !isLast && styles.sectionLine]}>
    {title && (
      <AppText role="heading" style={styles.sectionTitle}>
        {title}
      </AppText>
    )}
    {children}
  </View>
);

interface TextActionProps {
  title: string;
  id: string;
  onPress: () => void;
}

/** A button that is nothing but its title. */
const TextAction = ({ title, id, onPress }: TextActionProps) => (
  <PressableOpacity onPress={onPress} style={styles.actionButton} {...testId(id)}>
    <AppText style={Typography.titleThree}>{title}</AppText>
  </PressableOpacity>
);

interface MyZORProps {
  /**
   * Typed by what the hook returns, so a link that is removed there shows up as a type error here.
   */
  actions: ReturnType<typeof useAccountLinks>;
  /**
   * Decides alone between the two pages. The profile does not, since it may still be missing for
   * somebody who is signed in.
   */
  isUserAuthenticated: boolean;
  userProfile?: UserProfile | null;
  rewardsCount: number;
  /**
   * Only ever called with true here, to open the dialog.
   */
  setLogoutModal: (isVisible: boolean) => void;
  onDeleteMyAccountPress: () => void;
}

/** The way into everything about the account, and what guests need too. */
export const MyZOR = ({
  actions,
  isUserAuthenticated: isMember,
  userProfile,
  ...props
}: MyZORProps) => {
  // Must be a new array at each call, because the member's section is added to it in place. A
  // shared one would grow with every drawing.
  const sections = commonSections(actions, isMember);
  if (isMember) {
    // The comparison with false makes anything else that hasPassword may return, such as
    // undefined, count as having a password. unshift puts the member's section before the common
    // ones.
    sections.unshift(
      memberSection(actions, props.rewardsCount, hasPassword(userProfile) !== false),
    );
  }
  // The titles of the sections serve as React keys and must therefore differ. Only for guests can
  // one of these sections be the last on the page: with three of them, position 2 equals 3 - 1 and
  // gets no line. For members the logout and deletion sections follow, so all of the listed ones
  // keep their line and the deletion section goes without.
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.image}>
      <Header
        title={t('Dashboard:myZorTitle')}
        leftComponent={
          isMember && (
            <IconButton
              iconImage={appIcons.icon_barcode}
              accessibilityLabel={t('Dashboard:barCodeBtn')}
              onPress={actions.goToBarcode}
            />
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
            <MemberCard userProfile={userProfile} goToBarcode={actions.goToBarcode} />
          ) : (
            <>
              <JoinCard goToLogin={actions.goToLogin} />
              <AccountLinks
                links={[
                  {
                    id: 'AboutVorla',
                    title: 'Dashboard:aboutVorlaBtn',
                    onPress: actions.goToAboutVorla,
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

/**
 * The gap sets apart the children of a section, heading included, and the margins of the title
 * come on top of it. actionButton centres its text vertically within the minimum height, and can
 * grow with a larger text.
 */
const styles = StyleSheet.create({
  section: { gap: Spacing.Thin, padding: Spacing.Light },
  sectionLine: { borderBottomWidth: 1, borderBottomColor: Colors.lightGrey },
  sectionTitle: {
    ...Typography.titleTwo,
    marginTop: Spacing.Thin,
    marginBottom: Spacing.ExtraThin,
  },
  actionButton: { minHeight: 44, justifyContent: 'center' },
});
