import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { t } from '@zor/common/texts';
import { Animation } from '@zor/common/ui/animation/Animation';
import type { AnimationHandle } from '@zor/common/ui/animation/animationData';
import { animations } from '@zor/common/ui/artwork/animations';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize } from '@zor/common/ui/theme/scales';
import { useEffect, useRef } from 'react';
import { LayoutAnimation, Pressable, StyleSheet } from 'react-native';

/** Lets the arrow turn before the choices go. */
const RESET_DELAY_MS = 300;

interface ResetButtonProps {
  disabled: boolean;
  onPress: () => void;
}

export function ResetButton({ disabled, onPress }: ResetButtonProps) {
  const arrow = useRef<AnimationHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const reset = () => {
    arrow.current?.reset();
    arrow.current?.play();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      onPress();
    }, RESET_DELAY_MS);
    AnalyticsInstance?.trackEvent(Events.Reset, {});
  };
  const color = disabled ? Colors.uiGrey : Colors.darkGrey;
  return (
    <Pressable role="button" disabled={disabled} onPress={reset} style={styles.button}>
      <Animation
        ref={arrow}
        source={animations.reset}
        color={color}
        loop={false}
        autoPlay={false}
        style={styles.arrow}
      />
      <AppText style={[Typography.titleThree, { color }]}>
        {t('OrderManagement:resetButton')}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 130, minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  arrow: { width: IconSize.Medium, height: IconSize.Medium },
});
