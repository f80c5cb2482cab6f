/*
 * Collects what a courier needs at the door: apartment, building, the way of handing over, an
 * optional PIN code and free instructions. The form is fully controlled. It draws the details it
 * is given and reports each edit as a partial change, which the owner must merge into its copy and
 * pass back, or the edit does not show. The hand-over choice also governs the PIN code, which is
 * offered only when the courier meets the customer.
 */
import { DropOffOption } from '@zor/common/domain/order/constants';
import { dropOffTitle } from '@zor/common/domain/order/dropOff';
import { t } from '@zor/common/texts';
import { Checkbox } from '@zor/common/ui/choice/Checkbox';
import { ChoiceRow } from '@zor/common/ui/choice/ChoiceRow';
import { SegmentedControl } from '@zor/common/ui/choice/SegmentedControl';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { OrderSetupWizardStyles } from '../wizard/orderSetupWizardStyles';
import type { OrderSetupWizardState } from '../wizard/wizardState';

/**
 * The fields are optional in the wizard state but required here, so the owner must fill in the
 * defaults before it renders the form.
 */
export type DropOffDetails = Required<
  Pick<
    OrderSetupWizardState,
    'Apartment' | 'Business' | 'DropOffOption' | 'DropoffPinCodeRequired' | 'Instructions'
  >
>;

interface DropOffFormProps {
  details: DropOffDetails;
  /**
   * Carries just the fields that changed; replacing the details with it would lose the others.
   */
  onChange: (changes: Partial<DropOffDetails>) => void;
}

/** What the courier needs at the door. */
export function DropOffForm({ details, onChange }: DropOffFormProps) {
  // The value is renamed because DropOffOption is also the name of the imported constants, which
  // are still needed below.
  const { DropOffOption: option, DropoffPinCodeRequired: isPinRequired } = details;
  const placeHolder = t('OrderManagement:optional');
  // The control reports the title that was tapped, so the option is found by comparing titles; a
  // title other than that of MEET_AT_DOOR counts as LEAVE_AT_DOOR. That choice also hides the PIN
  // row, so the flag is cleared with it. Otherwise a ticked PIN would stay in the details where
  // the customer can't see it. Changing back to MEET_AT_DOOR starts with the PIN unticked.
  const choose = (title: string) =>
    onChange(
      title === dropOffTitle(DropOffOption.MEET_AT_DOOR)
        ? { DropOffOption: DropOffOption.MEET_AT_DOOR }
        : { DropOffOption: DropOffOption.LEAVE_AT_DOOR, DropoffPinCodeRequired: false },
    );
  return (
    <View>
      <FormInput
        isDisablePadding
        name={t('OrderManagement:aptSuiteFlor')}
        placeHolder={placeHolder}
        value={details.Apartment}
        handleChangeText={(Apartment) => onChange({ Apartment })}
      />
      <FormInput
        isDisablePadding
        name={t('OrderManagement:businessBuildingName')}
        placeHolder={placeHolder}
        value={details.Business}
        handleChangeText={(Business) => onChange({ Business })}
      />
      <AppText role="heading" style={styles.heading}>
        {t('OrderManagement:dropOffOptions')}
      </AppText>
      <View style={styles.options}>
        <SegmentedControl
          values={Object.values(DropOffOption).map(dropOffTitle)}
          selected={dropOffTitle(option)}
          selectedColor={Colors.yellow}
          onSelect={choose}
        />
      </View>
      {option === DropOffOption.MEET_AT_DOOR && (
        <ChoiceRow
          role="checkbox"
          testId="DropoffPinCode"
          isChosen={isPinRequired}
          onPress={() => onChange({ DropoffPinCodeRequired: !isPinRequired })}
          style={[OrderSetupWizardStyles.row, styles.pin]}
        >
          <AppText style={OrderSetupWizardStyles.rowText}>
            {t('OrderManagement:dropoffPinCodeRequired')}
          </AppText>
          <Checkbox selected={isPinRequired} />
        </ChoiceRow>
      )}
      <FormInput
        isDisablePadding
        name={t('OrderManagement:deliveryInstructions')}
        placeHolder={placeHolder}
        value={details.Instructions}
        handleChangeText={(Instructions) => onChange({ Instructions })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { ...Typography.bodyBold, marginBottom: Spacing.Thin },
  options: { marginBottom: Spacing.Light },
  pin: { marginBottom: Spacing.Light },
});
