/*
 * Asks for one line of text, or for a code, in a dialog. The owner holds the text: what is typed
 * goes up through `onTextChange` and has to come back as `inputValue`. The main button and the
 * submit key of the field lead to the same `confirm`, which runs the owner's action and puts the
 * keyboard away. Nothing here closes the dialog; the owner lowers `isVisible`, usually from
 * `onModalClose` or from the action.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, Platform, StyleSheet, type TextInputProps, View } from 'react-native';

import { InputType } from '../../domain/account/constants';
import { t } from '../../texts';
import { LinkButton } from '../buttons/LinkButton';
import { PrimaryBlackButton } from '../buttons/PrimaryBlackButton';
import { FormInput, type FormInputHandle } from '../form/FormInput';
import { MiddleModal } from '../modal/MiddleModal';
import type { WebModalSize } from '../modal/sizes';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { AutofillForm } from './AutofillForm';
import { CloseIcon } from './CloseIcon';
import type { ModalButton } from './modalButton';

export type ModalWithInputProps = {
  /**
   * Goes to the dialog and to its field alike.
   */
  testId?: string;
  webModalSize?: WebModalSize;
  isVisible?: boolean;
  title?: string;
  message?: string;
  messageBold?: string;
  inputLabel?: string;
  inputPlaceholder?: string;
  inputValue?: string;
  /**
   * In code mode all but the digits is removed first, so "12-3 4" arrives as "1234". Otherwise the
   * text comes as typed.
   */
  onTextChange?: (text: string) => void;
  isInputError?: boolean;
  inputErrorMessage?: string;
  primaryButton: ModalButton;
  /**
   * Holds back the submit key of the field as well as the button.
   */
  primaryButtonDisable?: boolean;
  /**
   * Shows the button as loading and, meanwhile, ignores the submit key.
   */
  isButtonLoading?: boolean;
  /** Asks for a code: digits, and a link to have a new one sent. */
  verifyMobile?: boolean;
  /**
   * Called by the link for a new code, which is drawn with `verifyMobile` alone.
   */
  onRequestCode?: () => void;
  onModalClose?: () => void;
  scrollToBottomOnKeyboardOpen?: boolean;
  iOSTextContentType?: TextInputProps['textContentType'];
  androidAutoComplete?: TextInputProps['autoComplete'];
  androidImportantForAutofill?: TextInputProps['importantForAutofill'];
  /** The close icon and the button act when the touch begins. */
  useOnResponderGrant?: boolean;
};

/** Android's back button leaves it open, so that nothing typed is lost by accident. */
export const ModalWithInput = ({
  testId,
  webModalSize,
  isVisible,
  title,
  message,
  messageBold,
  inputLabel,
  inputPlaceholder,
  inputValue = '',
  onTextChange,
  isInputError = false,
  inputErrorMessage,
  primaryButton,
  primaryButtonDisable = false,
  isButtonLoading = false,
  verifyMobile,
  onRequestCode,
  onModalClose,
  scrollToBottomOnKeyboardOpen,
  iOSTextContentType,
  androidAutoComplete,
  androidImportantForAutofill,
  useOnResponderGrant,
}: ModalWithInputProps) => {
  const field = useRef<FormInputHandle>(null);
  // Puts the cursor into the field when a dialog for a code opens. It depends on the two flags
  // only, so typing does not run it again. If the field is not there yet, nothing happens and
  // there is no second try until a flag changes.
  useEffect(() => {
    if (isVisible && verifyMobile) field.current?.focus();
  }, [isVisible, verifyMobile]);

  // The keyboard goes away after the action whatever came of it, also when the owner turned the
  // text down and shows an error. The action is not awaited, so a slow one does not keep the
  // keyboard up.
  const confirm = () => {
    primaryButton.action();
    Keyboard.dismiss();
  };
  return (
    <MiddleModal
      isVisible={isVisible}
      testId={testId}
      webModalSize={webModalSize}
      scrollToBottomOnKeyboardOpen={scrollToBottomOnKeyboardOpen}
      // A browser would leave the page below, and with it more than the dialog.
      onAndroidBackPress={Platform.OS === 'web' ? onModalClose : undefined}
      label={title}
    >
      <View style={styles.top}>
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        <View>
          <CloseIcon onClose={onModalClose} closesOnTouch={useOnResponderGrant} />
        </View>
      </View>
      <View style={styles.content}>
        {!!messageBold && <AppText style={styles.messageBold}>{messageBold}</AppText>}
        {!!message && <AppText style={styles.message}>{message}</AppText>}
        <View style={styles.field}>
          <AutofillForm>
            <FormInput
              ref={field}
              testId={testId}
              type={verifyMobile ? InputType.NUMBER : undefined}
              name={inputLabel}
              placeHolder={inputPlaceholder}
              value={inputValue}
              handleChangeText={(typed) =>
                onTextChange?.(verifyMobile ? typed.replace(/\D/g, '') : typed)
              }
              onSubmit={() => {
                // The submit key does not pass through the button, so the button's two states are
                // checked here again. Without this, Enter could confirm a text that the button
                // refuses, or send it a second time while the first is under way.
                if (!primaryButtonDisable && !isButtonLoading) confirm();
              }}
              error={isInputError}
              errorMsg={inputErrorMessage}
              textContentType={iOSTextContentType}
              autoComplete={androidAutoComplete}
              importantForAutofill={androidImportantForAutofill}
            />
          </AutofillForm>
        </View>
        {verifyMobile && (
          <View style={styles.newCode}>
            <AppText style={styles.message}>{t('LoginRegistration:askCodeLabel')}</AppText>
            <LinkButton
              buttonName={t('LoginRegistration:requestCodeLabel')}
              testId="RequestCode"
              boldText={Platform.OS === 'web'}
              onPress={onRequestCode}
            />
          </View>
        )}
        <PrimaryBlackButton
          testId="PrimaryModalWithInputButton"
          buttonName={primaryButton.name}
          onClick={confirm}
          loading={isButtonLoading}
          disable={primaryButtonDisable}
          useOnResponderGrant={useOnResponderGrant}
        />
      </View>
    </MiddleModal>
  );
};

/**
 * The 56 of the title's margin follows from CloseIcon: 44 points to touch and a margin of 6 on
 * either side. A change of size there needs the same change here, or the title leaves the middle.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'flex-start' },
  title: {
    ...centredOnLine(CommonTypography.largeTitle),
    flex: 1,
    // As wide as the close icon, so that the title stands in the middle.
    marginLeft: 56,
    marginTop: Spacing.Light,
    textAlign: 'center',
  },
  content: { padding: Spacing.Light },
  message: { ...CommonTypography.body, textAlign: 'center' },
  messageBold: { ...CommonTypography.bodyBold, textAlign: 'center' },
  field: { marginTop: Spacing.Light },
  newCode: { alignItems: 'center', marginBottom: Spacing.Regular },
});
