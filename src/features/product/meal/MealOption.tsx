import type { CustomisationOption } from '@zor/common/domain/types/product';
import { icons } from '@zor/common/ui/artwork/icons';
import { RadioItem } from '@zor/common/ui/choice/RadioItem';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { IngredientSwitch } from '../options/IngredientSwitch';
import { OptionRow } from '../options/OptionRow';
import { energy, extraPrice } from '../options/optionTexts';
import { testId } from '../testId';
import type { MealPartOptionsProps } from './MealPartOptions';

export interface MealOptionProps extends Omit<MealPartOptionsProps, 'options' | 'breakfast'> {
  option: CustomisationOption;
}

/** A product that can be taken as it is, or a group that opens a customisation of its own. */
export function MealOption({ option, ...part }: MealOptionProps) {
  const { element, categoryElement: group, disabled } = option;
  const { multipartSection, selectedId } = part;
  const row = (details?: string) => (
    <OptionRow element={element} details={[details]} price={extraPrice(element.price)} />
  );
  if (group) {
    const isChosen = group.products?.some(({ id }) => id === selectedId);
    return (
      <View {...testId(`MakeItAMealSection-ListItem-${element.id}`)}>
        <Pressable
          role="button"
          aria-selected={isChosen}
          onPress={() => part.onCustomisableOptionSelection(group)}
          style={styles.group}
          {...testId(`MakeItAMealSection-Customisable-ChildItem-${element.id}`)}
        >
          <View style={styles.content}>{row()}</View>
          <Image
            source={isChosen ? icons.icon_tick : icons.icon_chevron_right_small}
            style={styles.icon}
          />
        </Pressable>
        <GradientLine />
      </View>
    );
  }

  const isChosen = element.id === selectedId;
  const product = multipartSection.products.find(({ id }) => id === selectedId);
  const removable = multipartSection.modifierLookup?.find(
    ({ id }) => id === product?.removeModifier?.[0],
  );
  return (
    <View {...testId(`MakeItAMealSection-ListItem-${element.id}`)}>
      <RadioItem
        id={Number(element.id)}
        selected={isChosen}
        disabled={disabled}
        selectedOption={part.updateSelectedId}
      >
        <View {...testId(`MakeItAMealSection-ChildItem-${element.id}`)}>
          {row([element.size, energy(element.nutritionalInfo)].filter(Boolean).join(' | '))}
        </View>
      </RadioItem>
      <GradientLine />
      {isChosen && removable && (
        <>
          <IngredientSwitch
            name={removable.name}
            isKept={part.applyRemoveModifier}
            onChange={(isKept) => part.updateApplyRemoveModifier(isKept, removable.id)}
          />
          <GradientLine />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1 },
  icon: { width: IconSize.Medium, height: IconSize.Medium, margin: Spacing.Light },
});
