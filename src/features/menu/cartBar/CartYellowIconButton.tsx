/*
 * Draws the cart button with its animated icon and a badge for the count. A change of quantity
 * runs one effect: cheer decides whether the icon plays, then showQuantity scales the badge and at
 * the end hands the new number to RollingNumber. When the last item came from this very screen,
 * the badge waits for the icon to finish. The source is a one-time signal, given back for clearing
 * as soon as it has been read.
 */
import { useRoute } from '@react-navigation/native';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { Animation } from '@zor/common/ui/animation/Animation';
import type { AnimationHandle } from '@zor/common/ui/animation/animationData';
import { animations } from '@zor/common/ui/artwork/animations';
import { testId } from '@zor/common/ui/testId';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius } from '@zor/common/ui/theme/scales';
import { buttonShadowStyle } from '@zor/common/ui/theme/styles';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';

import { RollingNumber } from './RollingNumber';

const POP_MS = 200;
/**
 * First frame, end frame and frames per second of the animation; frames 0 to 60 at 30 a second,
 * for example, would last 2000 ms.
 */
const { ip, op, fr } = animations.cart_icon;
/** How long the icon moves. */
const ICON_MS = ((op - ip) / fr) * 1000;

interface CartYellowIconButtonProps {
  items: readonly { quantity: number }[];
  noShadow?: boolean;
  /** The screen on which items were added last. */
  lastCartItemSource?: string;
  onClick: () => void;
  /** The source has been taken note of. */
  onCleanSource: () => void;
}

/** Leads to the cart and counts what is in it; it cheers when the customer adds something here. */
export function CartYellowIconButton({
  items,
  noShadow,
  lastCartItemSource,
  onClick,
  onCleanSource,
}: CartYellowIconButtonProps) {
  const { name } = useRoute();
  const quantity = items.reduce((sum, item) => sum + item.quantity, 0);
  const icon = useRef<AnimationHandle>(null);
  const [badgeScale] = useState(() => new Animated.Value(0));
  const [badge, setBadge] = useState(0);

  // The number changes only once the scaling has run to its end; one cut short by a newer
  // animation leaves the number to that one. A first item added here thus grows a badge with 0,
  // which then rolls to 1.
  const showQuantity = useEffectEvent((duration: number) =>
    Animated.timing(badgeScale, {
      toValue: quantity > 0 ? 1 : 0,
      duration,
      easing: Easing.bezier(0.34, 1.56, 0.64, 1),
      useNativeDriver: operatingSystem.name !== 'web',
    }).start(({ finished }) => finished && setBadge(quantity)),
  );
  // The comparison has to come before onCleanSource, which wipes what is compared.
  const cheer = useEffectEvent(() => {
    const isAddedHere = name === lastCartItemSource && quantity > 0;
    if (isAddedHere) icon.current?.play();
    onCleanSource();
    return isAddedHere;
  });
  // Depends on quantity alone: clearing the source changes a prop, and a run for that would cancel
  // the waiting timer and show the badge too early.
  useEffect(() => {
    if (!cheer()) {
      // Without a cheer a filled cart gets its badge at once, and an emptied one sees it shrink
      // within POP_MS.
      showQuantity(quantity > 0 ? 0 : POP_MS);
      return;
    }
    const timer = setTimeout(() => showQuantity(POP_MS), ICON_MS);
    return () => clearTimeout(timer);
  }, [quantity]);

  return (
    <Pressable
      role="button"
      accessibilityLabel={quantity > 0 ? `Cart, ${quantity}` : 'Cart'}
      {...testId('cart-yellow-icon-button')}
      onPress={onClick}
      style={({ pressed, hovered }) => ({ opacity: pressed || hovered ? 0.8 : 1 })}
    >
      <View style={[styles.box, !noShadow && buttonShadowStyle.shadow]}>
        <Animation
          ref={icon}
          source={animations.cart_icon}
          loop={false}
          style={styles.icon}
          {...testId('cart-yellow-icon-image')}
        />
        <Animated.View style={[styles.badge, { transform: [{ scale: badgeScale }] }]}>
          <RollingNumber value={badge} />
        </Animated.View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadius.Medium,
    backgroundColor: Colors.yellow,
  },
  icon: { width: 42, height: 42 },
  badge: {
    position: 'absolute',
    top: 3,
    right: 3,
    paddingHorizontal: 4,
    borderRadius: BorderRadius.Light,
    backgroundColor: Colors.white,
  },
});
