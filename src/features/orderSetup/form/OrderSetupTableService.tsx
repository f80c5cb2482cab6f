/*
 * Takes a table number either by sending the customer to the scanner or through a text field with
 * a confirm button. The field's text, its error and the way of entry are local state, while each
 * edit is also reported to the caller. Confirming is a separate step that hands over the trimmed
 * number together with the way of entry.
 */
import { TableServiceType } from '@zor/common/domain/order/constants';
import { hasAlphanumeric } from '@zor/common/domain/format/validators';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { useKeyboardHeight } from '@zor/common/ui/modal/useKeyboardHeight';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

interface OrderSetupTableServiceProps {
  selectedTableNumber?: string;
  onTableNumberChange: (tableNumber: string) => void;
  /**
   * The way of entry is left out when the customer confirms a number that was already there,
   * without having pressed the scan or manual button.
   */
  onTableNumberConfirm: (tableNumber: string, tableInit?: TableServiceType) => void;
  goToQRScan: () => void;
}

const LONGEST_NUMBER = 4;
/**
 * Letters are accepted as well as digits, and the length limit is inclusive: 1234 fits, 12345 does
 * not.
 */
const isTableNumber = (text: string) => hasAlphanumeric(text) && text.length <= LONGEST_NUMBER;

/** The table's number: read from its code by the scanner, or typed here. */
export function OrderSetupTableService({
  selectedTableNumber = '',
  onTableNumberChange,
  onTableNumberConfirm,
  goToQRScan,
}: OrderSetupTableServiceProps) {
  // A number known at mount opens the field at once; otherwise the scan view comes first. Like the
  // text below, this reads the prop only on the first render, and later edits are held locally.
  const [isTyping, setTyping] = useState(!!selectedTableNumber);
  const [text, setText] = useState(selectedTableNumber);
  // Phone keyboards add a blank to what they suggest.
  const tableNumber = text.trimEnd();
  const [tableInit, setTableInit] = useState<TableServiceType>();
  // A number that is already there at mount is checked straight away, so an unusable one shows its
  // error before any edit. An empty start shows none.
  const [hasError, setError] = useState(
    !!selectedTableNumber && !isTableNumber(selectedTableNumber),
  );
  // An open keyboard adds bottom padding to the manual entry column, which leaves room to bring
  // the buttons above it.
  const isCovered = useKeyboardHeight() > 0;

  // The field keeps the text exactly as typed, while the caller and the check get it trimmed: "12
  // " stays in the field but is reported as "12". Trimming the field itself would swallow a blank
  // while the customer is still typing.
  const edit = (changed: string) => {
    const edited = changed.trimEnd();
    setText(changed);
    onTableNumberChange(edited);
    // Emptying the field does not raise an error. The confirm button is still disabled then,
    // because it also requires a number.
    if (edited) setError(!isTableNumber(edited));
  };
  const scan = () => {
    goToQRScan();
    setTableInit(TableServiceType.QR);
  };
  const type = () => {
    setTyping(true);
    setTableInit(TableServiceType.MANUAL);
  };

  return (
    <View {...testId('tableServiceArea')}>
      {isTyping ? (
        <View
          style={[styles.column, isCovered && styles.aboveKeyboard]}
          {...testId('manualEntryArea')}
        >
          <FormInput
            isDisablePadding
            testId="tableNumberInput"
            name={t('OrderManagement:entryTableNumberLabel')}
            value={text}
            error={hasError}
            errorMsg={t('OrderManagement:tableNumberErrorMessage')}
            handleChangeText={edit}
          />
          <PrimaryBlackButton
            testId="confirmTableServiceButton"
            buttonName={t('OrderManagement:tableServiceConfirmCTA')}
            disable={!tableNumber || hasError}
            onClick={() => onTableNumberConfirm(tableNumber, tableInit)}
          />
          <View style={styles.flatButton}>
            <TertiaryButton
              testId="scanQrCodeTertiaryButton"
              title={t('OrderManagement:scanQrCTA')}
              onClick={scan}
            />
          </View>
        </View>
      ) : (
        <View style={styles.column}>
          <Image source={images.qr_code} style={styles.code} />
          <AppText style={styles.copy}>{t('OrderManagement:tableServiceCopy')}</AppText>
          <PrimaryBlackButton
            testId="scanQrCodePrimaryButton"
            buttonName={t('OrderManagement:scanQrCTA')}
            onClick={scan}
          />
          <View style={styles.flatButton}>
            <TertiaryButton
              testId="manualEntryButton"
              title={t('OrderManagement:manualEnterCTA')}
              onClick={type}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.Light },
  aboveKeyboard: { paddingBottom: 150 },
  code: { width: 120, height: 120, alignSelf: 'center' },
  copy: { ...Typography.body, textAlign: 'center' },
  flatButton: { flexDirection: 'row' },
});
