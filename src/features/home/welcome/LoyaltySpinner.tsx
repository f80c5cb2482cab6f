import { t } from '@zor/common/texts';
import { Spinner } from '@zor/common/ui/buttons/Spinner';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Pressable, StyleSheet, View } from 'react-native';

interface LoyaltySpinnerProps {
  isLoading?: boolean;
  /** Loading has ended without a balance. */
  noData?: boolean;
  bgColor?: string;
  onRetry: () => void;
}

/** Covers a loyalty card below its greeting until there is something to show. */
export function LoyaltySpinner({
  isLoading = false,
  noData = false,
  bgColor = Colors.darkGrey,
  onRetry,
}: LoyaltySpinnerProps) {
  if (!isLoading && !noData) return null;
  return (
    <View style={[styles.cover, { backgroundColor: bgColor }]}>
      <Pressable
        role={noData ? 'button' : 'status'}
        disabled={!noData}
        onPress={onRetry}
        style={styles.row}
      >
        <View style={styles.spinner}>
          <Spinner autoPlay={!noData} />
        </View>
        {noData && <AppText style={styles.retry}>{t('Dashboard:retry')}</AppText>}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    top: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: Spacing.Thin },
  spinner: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  retry: { ...Typography.titleThree, fontSize: 16, color: Colors.yellow },
});
