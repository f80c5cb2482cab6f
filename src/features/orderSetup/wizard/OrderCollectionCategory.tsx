import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryYellowButton } from '@zor/common/ui/buttons/PrimaryYellowButton';
import { SafeArea } from '@zor/common/ui/buttons/SafeArea';
import { ENTRANCE_MS } from '@zor/common/ui/modal/entrance';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { FindRestaurantSheet } from '../../restaurants';
import type { StepProps } from './stepProps';
import { useTypeChoice } from './useTypeChoice';

/** Below it the courier's badge would touch the title of its button. */
const NARROW_WIDTH = 375;
/** Below it there is room for one scooter only: the badge's own. */
const NARROWEST_WIDTH = 345;

const SLIDE_MS = 200;
const easingIn = Easing.bezier(0.28, 0, 0.63, 1);
const easingOut = Easing.in(Easing.cubic);

/** The distance of a card from its resting place at the bottom: it slides in when shown, else out. */
export function useAnimatedBottom(isShown: boolean, distance = 240) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(shown, {
      toValue: isShown ? 1 : 0,
      duration: SLIDE_MS,
      easing: isShown ? easingIn : easingOut,
      useNativeDriver: false,
    });
    slide.start();
    return () => slide.stop();
  }, [shown, isShown]);
  return shown.interpolate({ inputRange: [0, 1], outputRange: [-distance, 0] });
}

const DIMMING = 0.8;

/** The sheet dims the page too: one fades in while the other goes, so that nothing flashes. */
function useBackdropOpacity(isSheetOpen: boolean) {
  const [opacity] = useState(() => new Animated.Value(DIMMING));
  useEffect(() => {
    const toValue = isSheetOpen ? 0 : DIMMING;
    const fade = Animated.timing(opacity, {
      toValue,
      duration: ENTRANCE_MS,
      useNativeDriver: false,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, isSheetOpen]);
  return opacity;
}

/** Pickup or delivery? */
export function OrderCollectionCategory(props: StepProps) {
  const choice = useTypeChoice(props);
  const bottom = useAnimatedBottom(choice.isShown);
  const opacity = useBackdropOpacity(choice.isSheetOpen);
  const { width } = useWindowDimensions();
  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.backdrop, { opacity }]}>
        <Pressable
          role="button"
          accessibilityLabel="Close"
          style={styles.above}
          onPress={choice.closeDidTap}
        />
      </Animated.View>
      <Animated.View style={[styles.card, { bottom }]}>
        <AppText role="heading" style={styles.title}>
          {t('Dashboard:heroBannerTitle')}
        </AppText>
        <PrimaryYellowButton
          defaultImageType
          buttonName={t('OrderManagement:pickUp')}
          icon={icons.icon_pickup}
          iconWidth={35}
          onClick={choice.onPickupPress}
        />
        <PrimaryYellowButton
          defaultImageType
          buttonName={t('OrderManagement:delivery')}
          icon={width < NARROWEST_WIDTH ? undefined : icons.icon_delivery}
          iconWidth={45}
          rightIcon={images.delivery_with_uber_icon}
          rightIconWidth={width < NARROW_WIDTH ? 80 : 95}
          onClick={choice.onDeliveryPress}
        />
        <SafeArea />
      </Animated.View>
      <FindRestaurantSheet
        withDelivery
        isVisible={choice.isSheetOpen}
        lastStore={choice.lastStore}
        onClose={choice.closeDidTap}
        onPressButton={choice.searchRestaurant}
        handleUseLastStore={choice.didTapUseLastStore}
        handleUseNearestStore={choice.sharePosition}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, overflow: 'hidden' },
  backdrop: { flex: 1, backgroundColor: Colors.darkGrey },
  above: { flex: 1 },
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    padding: Spacing.Light,
    gap: Spacing.Light,
    borderTopLeftRadius: BorderRadius.Medium,
    borderTopRightRadius: BorderRadius.Medium,
    backgroundColor: Colors.white,
  },
  title: { ...Typography.titleTwo, textAlign: 'center' },
});
