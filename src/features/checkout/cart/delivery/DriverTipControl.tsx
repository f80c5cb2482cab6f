/*
 * Lets the customer pick a percentage or type an amount as the driver's tip, and reports it in
 * dollars through onValueChange. The starting choice comes from initialTip and is reported once
 * after mounting. A percentage is reported as soon as it is selected, a typed amount only when the
 * field loses focus or the parent calls the handle in ref.
 */
import { SegmentedControl } from '@zor/common/ui/choice/SegmentedControl';
import { AppText } from '@zor/common/ui/text/AppText';
import { AppTextInput } from '@zor/common/ui/text/AppTextInput';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { calculateTip, cleanTipText, initialTip, readTip, TipOptions } from './driverTip';

/** Takes a tip that was typed but never confirmed. */
export type ApplyTypedTip = () => void;

interface DriverTipControlProps {
  ref?: Ref<ApplyTypedTip>;
  /**
   * The first entry is the one suggested to a customer without a tip, so the list must not be
   * empty.
   */
  values?: readonly TipOptions[];
  basketValue: number;
  /** The tip in the order; nothing while the customer has not chosen. */
  currentTip?: number;
  onValueChange: (tip: number) => void;
}

const allOptions = Object.values(TipOptions);

export function DriverTipControl({
  ref,
  values = allOptions,
  basketValue,
  currentTip,
  onValueChange,
}: DriverTipControlProps) {
  // Worked out once, at the first render. The parent passes each reported tip back as currentTip,
  // and that must not reset the choice or the text being typed.
  const [initial] = useState(() => initialTip(values, basketValue, currentTip));
  const [selected, setSelected] = useState<TipOptions>(initial.option);
  const [customText, setCustomText] = useState(String(initial.amount));

  // An effect event lets the effect below run on mounting alone and still call the current
  // onValueChange.
  const reportInitialTip = useEffectEvent(() => onValueChange(initial.amount));
  useEffect(() => reportInitialTip(), []);

  const select = (option: TipOptions) => {
    setSelected(option);
    // Nothing is reported yet: the field opens with the last tip in it, such as 3.75 after 15% of
    // 25, and that stays valid until another is confirmed.
    if (option === TipOptions.Custom) return;
    const tip = calculateTip(basketValue, option);
    setCustomText(String(tip));
    onValueChange(tip);
  };

  const confirmCustomTip = () => {
    // A percentage was already reported when it was selected.
    if (selected !== TipOptions.Custom) return;
    // Limited to the range from 0 to the basket value: "999" on a basket of 40 becomes 40, and the
    // field then shows "40.00". Confirming the same text twice, by the handle and by losing focus,
    // gives the same tip.
    const tip = readTip(customText, basketValue);
    setCustomText(tip.toFixed(2));
    onValueChange(tip);
  };

  // The field keeps the focus when Android's back button closes the keyboard.
  useImperativeHandle(ref, () => confirmCustomTip);

  return (
    <View style={styles.control}>
      <SegmentedControl values={values} selected={selected} onSelect={select} />
      {selected === TipOptions.Custom && (
        <View style={styles.field}>
          <AppText style={Typography.bodyBold}>$</AppText>
          <AppTextInput
            accessibilityLabel={TipOptions.Custom}
            inputMode="decimal"
            returnKeyType="done"
            placeholder="0"
            placeholderTextColor={Colors.uiGrey}
            // What is typed replaces the last tip: put after it, it would make a far higher one.
            selectTextOnFocus
            value={customText}
            onChangeText={(text) => setCustomText(cleanTipText(text))}
            onBlur={confirmCustomTip}
            style={styles.amount}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { gap: Spacing.Thin },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: Spacing.ExtraLight,
    borderWidth: 2,
    borderColor: Colors.lightGrey,
    borderRadius: BorderRadius.Light,
  },
  amount: { ...Typography.bodyBold, flex: 1, height: '100%', padding: 0 },
});
