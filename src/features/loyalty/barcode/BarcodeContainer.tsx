/*
 * Shows the member's barcode and loyalty card over the current screen. The container gathers card
 * number, session state and nearest store from the store, and the modal draws the panel, the card
 * and the close button. The movement starts when the modal mounts, and each part is placed by
 * interpolating its own value between 0 and 1. Closing or stepping back first plays the leaving
 * movement, and the route goes once that has finished. A customer found to be signed out loses the
 * route at once, without that movement.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { barcodePayload } from '@zor/common/analytics/payloads/barcode';
import { nearestStoreSelector } from '@zor/common/data/restaurant/selectors';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { formatCardNumber } from '@zor/common/domain/format/loyaltyCard';
import { keepScreenBright } from '@zor/common/platform/brightness';
import { checkLocationPermission } from '@zor/common/platform/location';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { usePageTitle } from '@zor/common/ui/header/usePageTitle';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { fontFamily } from '@zor/common/ui/theme/fontFamily';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { useCallback, useEffect } from 'react';
import {
  ActivityIndicator,
  Animated,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { RouteOverlay } from '../../../navigation/RouteOverlay';
import { goBack } from '../../../navigation/navigate';
import { removeRoutes } from '../../../navigation/removeRoutes';
import type { StackRoutes } from '../../../navigation/routes';
import { Barcode } from './Barcode';
import { VorlaLoyaltyCardContainer } from './VorlaLoyaltyCardContainer';
import { useCardMovement } from './useCardMovement';

interface BarcodeModalProps {
  cardNumber?: string;
  /** Called once everything has left the screen. */
  goBack: () => void;
}

/** The member's card, ready for the restaurant's scanner. */
export function BarcodeModal({ cardNumber, goBack }: BarcodeModalProps) {
  // The close button starts one window height below its place, so it comes in from beyond the
  // lower edge.
  const { height } = useWindowDimensions();
  const { main, panel, card, close, isOpen, leave } = useCardMovement();
  // Turns a value's way from 0 to 1 into a vertical shift: halfway, slide(card, -245, -10) gives
  // -127.5.
  const slide = (value: Animated.Value, from: number, to = 0) => ({
    translateY: value.interpolate({ inputRange: [0, 1], outputRange: [from, to] }),
  });
  // At 0 the panel, 250 high, is squeezed to 125 around its middle and shifted up by 50, so it
  // spans 12.5 to 137.5 of its place. The card, 200 high and shifted by -245, spans 5 to 205 and
  // is drawn later, so it hides the panel until the two part.
  const scaleY = panel.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] });
  // goBack is the prop here, not the imported function. A second press halts the first leaving
  // movement, whose callback then does not run, and starts another.
  const onClose = () => leave(goBack);

  return (
    <RouteOverlay label={t('Dashboard:barCodeBtn')} onBack={onClose}>
      <View style={styles.overlay} {...testId('BarcodeModal')}>
        <View style={styles.top} />
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={styles.cards}
          contentContainerStyle={styles.sides}
        >
          <Animated.View style={{ transform: [slide(main, 900)] }}>
            <Animated.View style={[styles.panel, { transform: [slide(panel, -50), { scaleY }] }]}>
              {cardNumber ? (
                <>
                  <Barcode value={cardNumber} />
                  <AppText
                    adjustsFontSizeToFit
                    numberOfLines={1}
                    style={styles.number}
                    {...testId('BarcodeNumber')}
                  >
                    {formatCardNumber(cardNumber)}
                  </AppText>
                </>
              ) : (
                <ActivityIndicator
                  accessibilityLabel="Loading"
                  size="large"
                  color={Colors.yellow}
                  style={styles.waiting}
                />
              )}
            </Animated.View>
            <Animated.View style={{ transform: [slide(card, -245, -10)] }}>
              <VorlaLoyaltyCardContainer />
            </Animated.View>
          </Animated.View>
        </ScrollView>
        <Animated.View style={[styles.close, { transform: [slide(close, height)] }]}>
          {/* Not before: a browser would give it the focus, and scroll to where it waits. */}
          {isOpen && (
            <IconButton
              iconImage={icons.icon_close}
              testID="BarcodeModalCloseButton"
              onPress={onClose}
            />
          )}
        </Animated.View>
      </View>
    </RouteOverlay>
  );
}

/** Takes the barcode away, whatever has been opened over it meanwhile. */
function useCloseBarcode() {
  const navigation = useNavigation();
  // Stays the same function while navigation does, so the sign-out effect does not run again after
  // every render.
  return useCallback(() => {
    // Focus is asked at the time of the call, as another screen may have come on top since the
    // render. Going back would then leave that screen, so the route is taken out by name.
    if (navigation.isFocused()) goBack();
    else removeRoutes('Barcode');
  }, [navigation]);
}

export function BarcodeContainer() {
  usePageTitle(t('Dashboard:barCodeBtn'));
  const { source } = useRoute<RouteProp<StackRoutes, 'Barcode'>>().params;
  const cardNumber = useAppSelector((state) => state.user.profile?.cardNumber);
  const nearest = useAppSelector(nearestStoreSelector);
  const { isSessionKnown, isAuthSuccess } = useAppSelector((state) => state.login);
  const close = useCloseBarcode();

  // A bright screen is easier to scan.
  useEffect(keepScreenBright, []);

  // Until the session is known, a missing sign-in proves nothing, and the barcode stays open.
  const isSignedOut = isSessionKnown && !isAuthSuccess;
  useEffect(() => {
    if (isSignedOut) close();
  }, [isSignedOut, close]);

  // Runs again when the nearest store changes, and each run sends an event. Without location
  // permission the store is left out of it.
  useEffect(() => {
    void checkLocationPermission().then((isAllowed) => {
      const nearestStore = isAllowed ? nearest : undefined;
      AnalyticsInstance?.trackEvent(Events.BarcodeScan, barcodePayload(source, nearestStore));
    });
  }, [source, nearest]);

  return <BarcodeModal cardNumber={cardNumber} goBack={close} />;
}

/**
 * Shrinking is weighed by size: against cards of 450 (250 and 200), the top's 90 × 1000 takes
 * nearly all of a small shortage.
 */
const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: Colors.blackOpacity,
  },
  // On low screens the space above gives way to the close button, and then the cards scroll.
  top: { flexBasis: 90, flexShrink: 1000 },
  cards: { flexGrow: 0, flexShrink: 1 },
  sides: { paddingHorizontal: Spacing.Light },
  panel: {
    height: 250,
    paddingTop: 20,
    alignItems: 'center',
    borderRadius: BorderRadius.Medium,
    backgroundColor: Colors.white,
  },
  number: {
    alignSelf: 'stretch',
    height: 30,
    marginTop: Spacing.Thin,
    fontFamily: fontFamily('Dazo-Bold'),
    fontSize: 24,
    lineHeight: 28,
    letterSpacing: 2,
    textAlign: 'center',
    color: Colors.darkGrey,
  },
  waiting: { flex: 1, marginBottom: 20 },
  close: { height: 48, alignSelf: 'center', marginTop: Spacing.Thin, marginBottom: Spacing.Light },
});
