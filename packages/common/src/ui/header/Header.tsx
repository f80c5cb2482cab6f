import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { generateTestID } from '../appTestId';
import { AppText } from '../text/AppText';
import { Typography } from '../theme/app/typography';
import { Colors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { usePageTitle } from './usePageTitle';

export type HeaderProps = {
  title?: string;
  numOfLines?: number;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  /** Under the title row: tabs, a search box. */
  bottomView?: ReactNode;
  topViewHidden?: boolean;
};

/** Until the app runs, public/index.html draws it on the home page, as high as this one. */
export const Header = memo(function Header({
  title,
  numOfLines = 1,
  leftComponent,
  rightComponent,
  bottomView,
  topViewHidden,
}: HeaderProps) {
  const { top } = useSafeAreaInsets();
  usePageTitle(title);
  return (
    <View style={[styles.panel, { paddingTop: top + Spacing.Light }, !!bottomView && styles.ended]}>
      {!topViewHidden && (
        <View style={styles.titleRow}>
          <View style={[styles.slot, styles.left, !!leftComponent && styles.filled]}>
            {leftComponent}
          </View>
          <View style={styles.titleSlot} {...generateTestID('HeaderTitle')}>
            <AppText
              role="heading"
              adjustsFontSizeToFit
              minimumFontScale={0.4}
              numberOfLines={numOfLines}
              style={styles.title}
            >
              {title}
            </AppText>
          </View>
          <View style={[styles.slot, styles.right, !!rightComponent && styles.filled]}>
            {rightComponent}
          </View>
        </View>
      )}
      {bottomView}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: {
    zIndex: 6,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 10px rgba(0, 0, 0, 0.1)',
  },
  ended: { paddingBottom: Spacing.Light },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    // As high without a button as with one, so that the page below never moves.
    minHeight: 48,
    marginBottom: Spacing.Light,
  },
  slot: { flex: 1 },
  // Else a button would cover the title on a narrow page.
  filled: { minWidth: 48 + Spacing.Light },
  left: { alignItems: 'flex-start', paddingLeft: Spacing.Light },
  right: { alignItems: 'flex-end', paddingRight: Spacing.Light },
  titleSlot: { flex: 4 },
  title: { ...Typography.largeTitle, marginTop: Spacing.ExtraThin, textAlign: 'center' },
});
