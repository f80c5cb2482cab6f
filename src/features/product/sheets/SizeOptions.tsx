/*
 * Draws the sizes as a radio group, each row with its name, its energy value if there is one, and
 * its price. The choice stays with the caller, which gets the picked id and passes selectedId
 * back.
 */
import { TestingId } from '@zor/common/domain/product/constants';
import type { SimpleCustomisableOption } from '@zor/common/domain/types/product';
import { t } from '@zor/common/texts';
import { RadioButtonGroup } from '@zor/common/ui/choice/RadioButtonGroup';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

interface SizeOptionsProps {
  options: SimpleCustomisableOption[];
  /**
   * Missing until a size is chosen.
   */
  selectedId?: number;
  onSelect: (id: number) => void;
}

/**
 * The rows read name while the options carry label, so { id: 2401, label: 'Small' } goes in as {
 * id: 2401, name: 'Small' }. Number(id) makes sure onSelect gets a number. An undefined price
 * reads $0.00, because toFixed cannot be called on undefined.
 */
export const SizeOptions = ({ options, selectedId, onSelect }: SizeOptionsProps) => (
  <>
    <GradientLine />
    <RadioButtonGroup
      showGradientLine
      data={options.map(({ element: { label, ...element } }) => ({
        element: { ...element, name: label },
        disabled: false,
      }))}
      selectedId={selectedId}
      onItemSelection={(id) => onSelect(Number(id))}
      renderItem={({ name, price = 0, nutritionalInfo }) => (
        <View style={styles.row} {...testId(`${TestingId.SimpleCustomisableOption}-${name}`)}>
          <View style={styles.texts}>
            <AppText style={Typography.headline}>{name}</AppText>
            {!!nutritionalInfo && (
              <AppText
                style={Typography.captionOne}
                {...testId(`${TestingId.OptionNutritionalInfo}-${name}`)}
              >
                {nutritionalInfo + t('OrderManagement:energyUnit')}
              </AppText>
            )}
          </View>
          <AppText style={Typography.headline}>{`$${price.toFixed(2)}`}</AppText>
        </View>
      )}
    />
  </>
);

/**
 * The texts take the free width, which lines the prices up at the right.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Thin,
    paddingLeft: Spacing.Light,
  },
  texts: { flex: 1 },
});
