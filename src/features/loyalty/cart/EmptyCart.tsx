/*
 * Fills an empty cart with a way to the menu and, below it, a loyalty card for either a member or
 * a guest.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { EmptyCartViewMenu } from './EmptyCartViewMenu';
import { VorlaGuest } from './VorlaGuest';
import {
  VorlaWithoutFutureSection,
  type VorlaWithoutFutureSectionProps,
} from './VorlaWithoutFutureSection';

/**
 * The same props as the member's section, but each may be null.
 */
export type EmptyCartProps = {
  [Name in keyof VorlaWithoutFutureSectionProps]: VorlaWithoutFutureSectionProps[Name] | null;
};

/** Stands where the cart's lines would be. */
export function EmptyCart({ loyalty, coffeeLoyalty }: EmptyCartProps) {
  // Being signed in is not enough: while loyalty is null, the guest's card is shown.
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  return (
    <View style={styles.frame}>
      <EmptyCartViewMenu />
      {isSignedIn && loyalty ? (
        <VorlaWithoutFutureSection loyalty={loyalty} coffeeLoyalty={coffeeLoyalty} />
      ) : (
        <VorlaGuest />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    gap: Spacing.Light,
    paddingHorizontal: Spacing.Light,
    paddingBottom: Spacing.ExtraThin,
  },
});
