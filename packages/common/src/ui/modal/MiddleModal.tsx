/*
 * Shows a dialog card in a modal window and fits it to the platform: on the web by a maximum width
 * and height, on phones by margins that clear the keyboard. `isVisible` drives the window and,
 * through `useIsShownOnPage`, the lock on the page body. The content scrolls inside the card
 * unless the caller turns that off.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { type DimensionValue, Platform, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CommonColors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { MiddleCard } from './MiddleCard';
import { ModalWindow } from './ModalWindow';
import { useIsShownOnPage } from './pageInFront';
import { WebModalSize } from './sizes';
import { useKeyboardHeight } from './useKeyboardHeight';
import { useLockedBody } from './useLockedBody';

export type MiddleModalProps = {
  isVisible?: boolean;
  children?: ReactNode;
  testId?: string;
  backgroundColor?: string;
  webModalSize?: WebModalSize;
  /** Web only. */
  maxHeight?: string;
  /**
   * When false, the children sit straight in the card and must bring their own scrolling;
   * `scrollToBottomOnKeyboardOpen` then has no effect.
   */
  scrollViewContainer?: boolean;
  scrollToBottomOnKeyboardOpen?: boolean;
  onDismiss?: () => void;
  /** Escape does the same on the web. */
  onAndroidBackPress?: () => void;
  /** What a screen reader calls the dialog. */
  label?: string;
};

/**
 * A size without an entry, such as the default `AUTO`, gives no `maxWidth`, so the width set by
 * the card itself applies.
 */
const webWidths: Partial<Record<WebModalSize, number>> = {
  [WebModalSize.SMALL]: 374,
  [WebModalSize.LARGE]: 568,
};

export const MiddleModal = ({
  isVisible = false,
  children,
  testId = 'MiddleModal',
  backgroundColor = CommonColors.white,
  webModalSize = WebModalSize.AUTO,
  maxHeight = '100vh',
  scrollViewContainer = true,
  scrollToBottomOnKeyboardOpen = false,
  onDismiss,
  onAndroidBackPress,
  label,
}: MiddleModalProps) => {
  const scrollView = useRef<ScrollView>(null);
  const keyboardHeight = useKeyboardHeight();
  const { top } = useSafeAreaInsets();
  const [, setLocked] = useLockedBody(false, 'root');
  const isShown = useIsShownOnPage(isVisible);
  useEffect(() => setLocked(isShown), [isShown, setLocked]);

  const webSize = { maxWidth: webWidths[webModalSize], maxHeight: maxHeight as DimensionValue };
  // False while the keyboard is closed, which a style list ignores. With a top inset of 40 and a
  // keyboard of 300, the margins are 40 and 300, each plus `Spacing.Light`.
  const clearOfKeyboard = keyboardHeight > 0 && {
    marginTop: top + Spacing.Light,
    marginBottom: keyboardHeight + Spacing.Light,
  };
  return (
    <ModalWindow
      isVisible={isVisible}
      onBack={onAndroidBackPress}
      onDismiss={onDismiss}
      label={label}
      testId={Platform.OS === 'web' ? `middle-modal-${testId}` : testId}
    >
      <MiddleCard style={[{ backgroundColor }, Platform.OS === 'web' ? webSize : clearOfKeyboard]}>
        {scrollViewContainer ? (
          <ScrollView
            ref={scrollView}
            style={styles.scroll}
            keyboardShouldPersistTaps="handled"
            onLayout={() => {
              // The keyboard's margins can shrink the scroll view, which lays it out again;
              // scrolling from this event uses the new height. The first layout triggers it too,
              // so such a dialog also opens at its end.
              if (scrollToBottomOnKeyboardOpen) {
                scrollView.current?.scrollToEnd({ animated: false });
              }
            }}
          >
            {children}
          </ScrollView>
        ) : (
          children
        )}
      </MiddleCard>
    </ModalWindow>
  );
};

/**
 * Without growing, the scroll view is only as tall as its content, so a short dialog gives a small
 * card.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
});
