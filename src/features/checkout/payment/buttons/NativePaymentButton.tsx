/*
 * Chooses between a loading box, the Apple button on iOS and the Google button on any other
 * system. The remaining props go to the chosen button unchanged, except that both get a corner
 * radius of 6 to match the loading box.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { Spinner } from '@zor/common/ui/buttons/Spinner';
import { testId as testIdProps } from '@zor/common/ui/testId';
import { Colors } from '@zor/common/ui/theme/palette';
import { StyleSheet, View } from 'react-native';

import { ApplePayButton } from './ApplePayButton';
import { GooglePayButton } from './GooglePayButton';
import type { NativePaymentButtonProps } from './nativePaymentButtonProps';

/** Pays with the wallet that the customer used last. */
export function NativePaymentButton({
  loading,
  containerStyle,
  ...button
}: NativePaymentButtonProps) {
  // The box carries the button's own test id and height of 50, so the layout keeps its place, and
  // it takes no press while loading.
  if (loading) {
    return (
      <View {...testIdProps(button.testId)} style={[styles.loading, containerStyle]}>
        <Spinner color={Colors.uiGrey} />
      </View>
    );
  }
  return operatingSystem.name === 'ios' ? (
    <ApplePayButton {...button} cornerRadius={6} />
  ) : (
    <GooglePayButton {...button} cornerRadius={6} />
  );
}

const styles = StyleSheet.create({
  loading: {
    width: '100%',
    height: 50,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
});
