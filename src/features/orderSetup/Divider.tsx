/*
 * Draws a thin light grey line across the full width of its parent.
 */
import { Colors } from '@zor/common/ui/theme/palette';
import { StyleSheet, View } from 'react-native';

export const Divider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { width: '100%', borderBottomWidth: 1, borderBottomColor: Colors.lightGrey },
});
