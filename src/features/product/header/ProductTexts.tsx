import type { CustomizableProductInfo } from '@zor/common/domain/product/productSummary';
import { t } from '@zor/common/texts';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, type TextStyle, View } from 'react-native';

export type ChosenTexts = Partial<
  Pick<
    CustomizableProductInfo,
    'customizationText' | 'extraOptions' | 'extraFillingOptions' | 'removeOptions' | 'mealOptions'
  >
>;

interface ProductTextsProps extends ChosenTexts {
  textStyle: TextStyle;
  labelStyle: TextStyle;
}

/** What has been chosen so far: the summary, then a line for each kind of change. */
export function ProductTexts({
  customizationText,
  extraOptions,
  extraFillingOptions,
  removeOptions,
  mealOptions,
  textStyle,
  labelStyle,
}: ProductTextsProps) {
  const lines = [
    { label: t('OrderManagement:customizationDescAdd'), text: extraOptions },
    { label: t('OrderManagement:customizationDescExtras'), text: extraFillingOptions },
    { label: t('OrderManagement:customizationDescRemove'), text: removeOptions },
    { label: t('OrderManagement:customizationDescMeal'), text: mealOptions },
  ];
  return (
    <>
      {!!customizationText && <AppText style={textStyle}>{customizationText}</AppText>}
      {lines.map(
        ({ label, text }) =>
          !!text && (
            <View key={label} style={styles.line}>
              <AppText style={[labelStyle, styles.label]}>{label}</AppText>
              <AppText style={[textStyle, styles.text]}>{text}</AppText>
            </View>
          ),
      )}
    </>
  );
}

export const fromPrice = (price = 0) => `From $${price.toFixed(2)}`;

export const priceStyle = { ...Typography.headline, marginTop: Spacing.ExtraThin };

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  label: { width: 75 },
  text: { flex: 1 },
});
