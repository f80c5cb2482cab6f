/*
 * Draws the form for a voucher code: a centred title with a close button, the code field, and a
 * button along the bottom edge. The code, the error and the loading state all belong to the caller
 * and come in as props; typing, applying and closing go back out through callbacks. The one thing
 * it does on its own is to focus the field shortly after mounting.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { generateTestID } from '@zor/common/ui/appTestId';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { Spinner } from '@zor/common/ui/buttons/Spinner';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import type { TextInputHandle } from '@zor/common/ui/text/AppTextInput';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useRef } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FormTextInput } from './FormTextInput';

/**
 * None of these is optional, so the caller always supplies the texts, already translated, together
 * with the state.
 */
export interface VoucherCodeProps {
  title: string;
  code: string;
  placeHolder: string;
  /**
   * Empty means no error: the field turns red exactly when there is a text here.
   */
  errorMessage: string;
  buttonName: string;
  /**
   * Swaps the button's label for a spinner. It does not disable the button.
   */
  isLoading: boolean;
  /**
   * Gets the text as typed, spaces included; tidying it is up to the caller.
   */
  setCode: (text: string) => void;
  /**
   * Called by the button and by the keyboard's submit key alike, also while loading and with an
   * empty code, so the caller has to sort those calls out.
   */
  onApply: () => void;
  onClose: () => void;
}

/** Before that the keyboard would not follow. */
const FOCUS_DELAY_MS = 100;

export function VoucherCode(props: VoucherCodeProps) {
  const { title, code, placeHolder, errorMessage, buttonName, isLoading } = props;
  const { top, bottom } = useSafeAreaInsets();
  // Gives the effect below a handle to focus; it is null until the input is mounted, hence the
  // `?.` there.
  const field = useRef<TextInputHandle>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    // Stops the timer if the form goes away within the 100 ms.
    return () => clearTimeout(timer);
  }, []);

  // On iOS the top inset is not added and the keyboard offset is 69; elsewhere it is the reverse,
  // so with an inset of 24 the page starts 24 lower and the offset is 0.
  const isIos = operatingSystem.name === 'ios';
  // The bottom inset is added to the button's height and to its padding alike: with an inset of 34
  // the button is 94 high and its label is centred in the upper 60, clear of the system's area.
  // `blurOnSubmit={false}` keeps the keyboard open after a submit, so a refused code can be
  // corrected at once.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={isIos ? 69 : 0}
      style={[styles.page, { paddingTop: isIos ? 0 : top }]}
    >
      <View style={styles.top}>
        <View style={styles.titleSlot} {...generateTestID('VoucherCode-Title')}>
          <AppText role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
            {title}
          </AppText>
        </View>
        <View style={styles.close}>
          <CloseButton onPress={props.onClose} />
        </View>
      </View>
      <View style={styles.content}>
        <FormTextInput
          ref={field}
          testId="gray-form-input-code"
          value={code}
          placeHolder={placeHolder}
          handleChangeText={props.setCode}
          onSubmitEditing={props.onApply}
          blurOnSubmit={false}
          spellCheck={false}
          error={!!errorMessage}
          errorMsg={errorMessage}
        />
      </View>
      <PressableOpacity
        onPress={props.onApply}
        aria-busy={isLoading}
        accessibilityLabel={buttonName}
        style={[styles.apply, { height: 60 + bottom, paddingBottom: bottom }]}
        {...testId('yellow-apply-button')}
      >
        {isLoading ? (
          <Spinner color={Colors.black} />
        ) : (
          <AppText numberOfLines={1} style={styles.applyText}>
            {buttonName}
          </AppText>
        )}
      </PressableOpacity>
    </KeyboardAvoidingView>
  );
}

/**
 * The title keeps 56 free on both sides, which leaves it centred and clear of the close button;
 * that one is positioned absolutely and takes no room of its own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  top: { height: 40, marginVertical: Spacing.ExtraLight, justifyContent: 'center' },
  titleSlot: { marginHorizontal: 56 },
  title: { ...Typography.titleOne, textAlign: 'center' },
  close: { position: 'absolute', right: Spacing.ExtraThin },
  content: { flex: 1, paddingTop: Spacing.ExtraLight, paddingHorizontal: Spacing.Light },
  apply: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.yellow },
  applyText: { ...Typography.titleFive, fontWeight: '600' },
});
