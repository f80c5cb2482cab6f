/*
 * Fills the page with a large spinner on white, announced to screen readers as a loading status.
 */
import { Colors } from '@zor/common/ui/theme/palette';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** Until a screen is there. */
export const BlankPage = () => (
  <View role="status" style={styles.page}>
    <ActivityIndicator accessibilityLabel="Loading" size="large" color={Colors.midGrey} />
  </View>
);

/**
 * Without flex the page would be only as tall as the spinner, with no room to centre it in.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.white },
});
