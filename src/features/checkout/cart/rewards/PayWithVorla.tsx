/*
 * Draws the form for redeeming loyalty dollars: the balance with a switch and, while that is on,
 * an amount field with its button. The component keeps no state of its own; useDollarRedemption
 * gets all the props and gives back the text, the error and the handlers. An amount leaves through
 * onRedeemDollars, and the order's answer comes back as new props, from which the hook resets the
 * field. While isLoading is set, the switch, the field and the button are disabled.
 */
import { InputType } from '@zor/common/domain/account/constants';
import { t } from '@zor/common/texts';
import { Animation } from '@zor/common/ui/animation/Animation';
import { coinSpinAnimation } from '@zor/common/ui/artwork/animations';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { type DollarRedemption, useDollarRedemption } from './useDollarRedemption';

/**
 * Stands outside the form because a component defined during render would be a new type each time,
 * and React would mount the animation afresh.
 */
const CoinAnimation = () => (
  <Animation source={coinSpinAnimation} autoPlay {...testId('coinAnimation')} />
);

/** Pays a part of the order with loyalty dollars. */
export const PayWithVorla = memo(function PayWithVorla(redemption: DollarRedemption) {
  // The memo compares props one by one by identity, so a caller that makes a new onRedeemDollars
  // on each render gets nothing from it.
  const { dollars, isLoading, errorMessage } = redemption;
  // The ref arrives as an ordinary prop and goes on to the hook, which fills it with a function
  // that takes an amount typed but not confirmed. The field's own ref comes back from there, so
  // that the hook can focus the input when that amount is refused.
  const { field, ...form } = useDollarRedemption(redemption);
  // The order's message wins over the form's own check. It is ready to show, while the form's
  // error is a text key that still has to go through t. With neither, the result is empty and the
  // caption stays grey.
  const error = errorMessage || (form.error && t(form.error));
  return (
    <View style={styles.form}>
      <AppText style={Typography.titleThree}>{t('Loyalty:payWithMyZorDollars')}</AppText>
      <View style={styles.balance}>
        <CoinAnimation />
        <AppText style={styles.available}>
          {t('Loyalty:availableDollarsLabel', { dollars: dollars.toFixed(2) })}
        </AppText>
        <OnOffSwitch
          label={t('Loyalty:payWithMyZorDollars')}
          value={form.isOn}
          onValueChange={form.toggle}
          disabled={isLoading}
        />
      </View>
      {form.isOn && (
        <View style={styles.amount} {...testId('RedeemDollarsInputSection')}>
          <AppText style={[Typography.captionOne, { color: error ? Colors.red : Colors.darkGrey }]}>
            {t('Loyalty:redeemZORdollarsCaption')}
          </AppText>
          <View style={styles.fields}>
            <View style={styles.field}>
              <FormInput
                ref={field}
                type={InputType.DECIMAL}
                inputPrefix="$"
                value={form.amount}
                handleChangeText={form.type}
                onActivation={form.startTyping}
                isDisabled={isLoading}
                error={!!error}
                errorMsg={error}
                confirm={form.isConfirmed}
                isDisablePadding
                accessibilityLabel={t('Loyalty:redeemZORdollarsCaption')}
              />
            </View>
            <View style={styles.button}>
              <SecondaryButton
                buttonName={t('Loyalty:redeemZORdollarsCTA')}
                testId="ApplyRedeemBtn"
                disable={!form.amount || isLoading}
                loading={isLoading}
                onClick={form.apply}
              />
            </View>
          </View>
        </View>
      )}
    </View>
  );
});

/**
 * The balance text and the field take the width that is left over, beside the switch and the
 * button of fixed width. Aligning the row to its top keeps the button in place when the field
 * grows taller.
 */
const styles = StyleSheet.create({
  form: { gap: Spacing.Thin, paddingTop: Spacing.Thin },
  balance: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin, minHeight: 44 },
  available: { ...Typography.bodyBold, flex: 1 },
  amount: {
    gap: Spacing.Thin,
    paddingTop: Spacing.Thin,
    borderTopWidth: 1,
    borderColor: Colors.lightGrey,
  },
  fields: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.Thin },
  field: { flex: 1 },
  button: { width: 120 },
});
