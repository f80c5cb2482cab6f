import { SegmentedControl } from '@zor/common/ui/choice/SegmentedControl';
import { AppTextInput } from '@zor/common/ui/text/AppTextInput';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { calculateTip, cleanTipText, initialTip, readTip, TipOptions } from './driverTip';

export interface DriverTipControlProps {
  values?: readonly TipOptions[];
  basketValue: number;
  /** The tip in the order. */
  currentTip?: number;
  onValueChange: (tip: number) => void;
}

const allOptions = Object.values(TipOptions);

export function DriverTipControl({
  values = allOptions,
  basketValue,
  currentTip,
  onValueChange,
}: DriverTipControlProps) {
  const [initial] = useState(() => initialTip(values, basketValue, currentTip));
  const [selected, setSelected] = useState<TipOptions>(initial.option);
  const [customText, setCustomText] = useState(String(initial.amount));
  const [isFocused, setFocused] = useState(false);

  const reportInitialTip = useEffectEvent(() => onValueChange(initial.amount));
  useEffect(() => reportInitialTip(), []);

  const select = (option: TipOptions) => {
    setSelected(option);
    if (option === TipOptions.Custom) return;
    const tip = calculateTip(basketValue, option);
    setCustomText(String(tip));
    onValueChange(tip);
  };

  const confirmCustomTip = () => {
    setFocused(false);
    const tip = readTip(customText, basketValue);
    setCustomText(tip.toFixed(2));
    onValueChange(tip);
  };

  return (
    <View style={styles.control}>
      <SegmentedControl values={values} selected={selected} onSelect={select} />
      {selected === TipOptions.Custom && (
        <AppTextInput
          accessibilityLabel={TipOptions.Custom}
          inputMode="decimal"
          returnKeyType="done"
          selectTextOnFocus
          placeholder="$0"
          placeholderTextColor={Colors.uiGrey}
          value={isFocused || !customText ? customText : `$${customText}`}
          onChangeText={(text) => setCustomText(cleanTipText(text))}
          onFocus={() => setFocused(true)}
          onBlur={confirmCustomTip}
          style={styles.field}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { gap: Spacing.Thin },
  field: {
    ...Typography.bodyBold,
    height: 44,
    paddingHorizontal: Spacing.ExtraLight,
    borderWidth: 2,
    borderColor: Colors.lightGrey,
    borderRadius: BorderRadius.Light,
  },
});
