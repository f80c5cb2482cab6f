/*
 * Draws the header of a page: a white panel that starts behind the status bar, with the back
 * button, the title and an optional component in one row and a free slot beneath. The title also
 * goes to usePageTitle, apart from what is drawn. The header is memoised by shallow comparison, so
 * a bottomView or rightComponent built anew in the page's render draws it again.
 */
import { generateTestID } from '@zor/common/ui/appTestId';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { usePageTitle } from '@zor/common/ui/header/usePageTitle';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '../../../navigation/navigate';

interface NavigationHeaderProps {
  title?: string;
  /** Under the row of the title. */
  bottomView?: ReactNode;
  /**
   * Gets one part of the width beside the back button to the title's four; without it the title
   * takes that whole width.
   */
  rightComponent?: ReactNode;
  /** Leaves the row of the title out. */
  topViewHidden?: boolean;
  /**
   * The title is shrunk to fit into this many lines; one when left out.
   */
  numOfLines?: number;
}

/** The plain page header: the way back and the title beside it. */
export const NavigationHeader = memo(function NavigationHeader({
  title,
  bottomView,
  rightComponent,
  topViewHidden,
  numOfLines = 1,
}: NavigationHeaderProps) {
  const { top } = useSafeAreaInsets();
  // Runs with topViewHidden too, so a page without the title row still passes its title on.
  usePageTitle(title);
  return (
    <View style={[styles.panel, { paddingTop: top + Spacing.Light }, !!bottomView && styles.open]}>
      {!topViewHidden && (
        <View style={styles.row}>
          <BackButton onPress={goBack} />
          <View style={styles.titleSlot} {...generateTestID('HeaderTitle')}>
            <AppText
              role="heading"
              numberOfLines={numOfLines}
              adjustsFontSizeToFit
              style={Typography.titleFive}
            >
              {title}
            </AppText>
          </View>
          {rightComponent && <View style={styles.right}>{rightComponent}</View>}
        </View>
      )}
      {bottomView}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { zIndex: 6, backgroundColor: Colors.white },
  open: { paddingBottom: Spacing.Light },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: Spacing.Light,
    paddingLeft: Spacing.ExtraThin,
    paddingRight: Spacing.Light,
  },
  titleSlot: { flex: 4 },
  right: { flex: 1 },
});
