/*
 * Lets the member enter a voucher code, sends it to the store and acts on the answer. The hook
 * holds the typed code and a flag for a code under way; the store holds the loading state and the
 * error. When loading ends, an error is copied into the form and the flag is dropped, whereas no
 * error closes the screen. The form itself just draws what it is given, and the container joins
 * the two and adds the texts.
 */
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { generateTestID } from '@zor/common/ui/appTestId';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { Spinner } from '@zor/common/ui/buttons/Spinner';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { usePageTitle } from '@zor/common/ui/header/usePageTitle';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import type { TextInputHandle } from '@zor/common/ui/text/AppTextInput';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '../../../navigation/navigate';
import { useCloseScreen } from '../../../navigation/useCloseScreen';
import { FormTextInput } from './FormTextInput';

/** Sends a code and waits for what becomes of it: the screen closes, or says why it was refused. */
function useVoucherCode() {
  const { dispatch, getState } = useAppStore();
  // The store's error can be left from an earlier attempt, so it counts only together with
  // `isSubmitted`.
  const { voucherLoading: isLoading, voucherError } = useAppSelector((state) => state.loyalty);
  const [code, setCode] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  // True from sending a code until its refusal has been taken over; after a success it stays true
  // while the screen closes.
  const [isSubmitted, setSubmitted] = useState(false);

  // Sets state during rendering, which React allows for a component's own state: it renders again
  // at once, before the children. Dropping the flag makes the condition false, so this cannot
  // loop. It also means that a refusal is taken over once, and the message stays away when typing
  // clears it, even though the store still has the error.
  if (isSubmitted && !isLoading && voucherError) {
    setSubmitted(false);
    setErrorMessage(voucherError);
  }
  const close = useCloseScreen();
  // Tells an answer from a wait by `voucherLoading` alone. The store must therefore have set it,
  // and dropped an old error, by the render that follows a press; otherwise a code just sent would
  // pass for accepted or refused.
  const isAccepted = isSubmitted && !isLoading && !voucherError;
  // Navigation is a side effect, so it waits until the render is done.
  useEffect(() => {
    if (isAccepted) close();
  }, [isAccepted, close]);

  return {
    code,
    errorMessage,
    isLoading,
    // A message about the old code would mislead once the text changes, so typing removes it. The
    // error in the store is left as it is.
    setCode: (text: string) => {
      setCode(text);
      setErrorMessage('');
    },
    onApply: () => {
      // Codes are sent without spaces and in capitals: ' ab 12c ' goes out as 'AB12C'. Only the
      // space character is removed, not tabs. An entry of nothing but spaces becomes empty and is
      // not sent.
      const sent = code.replaceAll(' ', '').toUpperCase();
      // Asks the store itself: a second tap may come before the screen is drawn again.
      if (!sent || getState().loyalty.voucherLoading) return;
      // Puts the tidied code in the field, so the member sees what was really sent. This is the
      // state's own setter, not the `setCode` returned above, so it leaves the message alone.
      setCode(sent);
      // Dispatched before the flag is set, so that the request is already with the store when the
      // flag is first looked at.
      dispatch(loyaltyActions.applyVoucherCode(sent));
      setSubmitted(true);
    },
  };
}

/**
 * The first half of the work comes from the hook, whose keys match these names; the container adds
 * the title, the placeholder, the button's name and `onClose`.
 */
interface VoucherCodeProps {
  title: string;
  code: string;
  placeHolder: string;
  errorMessage: string;
  buttonName: string;
  isLoading: boolean;
  setCode: (text: string) => void;
  /**
   * The submit key and the button both end up here, and neither is blocked during loading; the
   * hook's own check turns repeated calls away.
   */
  onApply: () => void;
  onClose: () => void;
}

/** Before that the keyboard would not follow. */
const FOCUS_DELAY_MS = 100;

export function VoucherCode(props: VoucherCodeProps) {
  const { title, code, placeHolder, errorMessage, buttonName, isLoading } = props;
  const { top, bottom } = useSafeAreaInsets();
  usePageTitle(title);
  const field = useRef<TextInputHandle>(null);
  // The empty list of dependencies makes this run on mounting alone, so later renders do not pull
  // the focus back to the field.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  // The page adds the top inset everywhere but on iOS, where the screen is a sheet and the
  // keyboard offset is 69 instead.
  const isIos = operatingSystem.name === 'ios';
  // The button grows by the bottom inset and pads by the same amount, so its label always has 60
  // to stand in.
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

export function VoucherCodeContainer() {
  // Spread into the form below, so renaming a key in the hook means renaming the prop as well.
  const voucher = useVoucherCode();
  return (
    <>
      <StatusBar
        // iOS shows a sheet, with the dark app behind its upper edge.
        barStyle={operatingSystem.name === 'ios' ? 'light-content' : 'dark-content'}
        backgroundColor={Colors.white}
      />
      <VoucherCode
        {...voucher}
        title={t('Loyalty:addPromoCode')}
        placeHolder={t('Loyalty:enterPromoCode')}
        buttonName={t('Loyalty:applyCode')}
        onClose={goBack}
      />
    </>
  );
}

/**
 * `content` takes the free height, which holds the button at the bottom edge, or above the
 * keyboard when the padding for it is added.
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
