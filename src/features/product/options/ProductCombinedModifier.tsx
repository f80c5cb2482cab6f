/*
 * Shows two radio groups, one for types and one for quantities, whose selections are kept together
 * as a single modifier id. For display, tagsOfChoice splits that id into its halves; on a tap,
 * combine looks up the modifier for the new pair and handleCustomizeOptionsUpdate reports it. No
 * choice is stored here, so the parent has to pass the new id back through selectedId before the
 * groups change.
 */
import type {
  CombinedOptionData,
  CustomisationOptionSection,
} from '@zor/common/domain/types/product';
import { RadioButtonGroup } from '@zor/common/ui/choice/RadioButtonGroup';
import { Option } from '@zor/common/ui/meal/Option';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { Pressable, StyleSheet, View } from 'react-native';

import { combine, quantitiesFor, tagsOfChoice } from './combinedChoice';
import type { ProductModifierProps } from './ProductModifier';
import { SectionTitleBar } from './SectionTitleBar';

/**
 * Only the first entry of selectedId is read; an empty list means that nothing is chosen, which
 * also hides the remove button.
 */
export interface ProductCombinedModifierProps extends Pick<
  ProductModifierProps,
  'selectedId' | 'handleCustomizeOptionsUpdate'
> {
  /**
   * Demands a section that has combinedData, because both groups and the lookups are built from
   * it.
   */
  item: CustomisationOptionSection & { combinedData: CombinedOptionData };
}

/** A type and a quantity that together name one addition, such as a syrup and its pumps. */
export function ProductCombinedModifier({
  item,
  selectedId: [chosenId],
  handleCustomizeOptionsUpdate,
}: ProductCombinedModifierProps) {
  const { title, combinedData } = item;
  // Both halves are undefined when nothing is chosen or when no lookup has this id.
  const chosen = tagsOfChoice(combinedData, chosenId);
  // One handler serves both groups, as a tap carries either a type or a quantity. The ids are
  // converted to numbers by the callers because they are compared with numeric tags.
  const tap = (tapped: Parameters<typeof combine>[2]) => {
    const modifier = combine(combinedData, chosenId, tapped);
    // When no modifier fits the tap, an empty list is sent, so the former choice is cleared
    // instead of staying beside a tap that it does not match.
    handleCustomizeOptionsUpdate(item, modifier ? [modifier.id] : []);
  };
  const groupId = `${title}CombiledRadioButtonGroup`;
  return (
    <View {...testId(groupId)}>
      <SectionTitleBar title={title}>
        {chosenId !== undefined && (
          <Pressable
            role="button"
            onPress={() => handleCustomizeOptionsUpdate(item, [])}
            style={styles.remove}
            {...testId('ProductCombinedModifierRemoveButton')}
          >
            <AppText style={Typography.titleThree}>REMOVE</AppText>
          </Pressable>
        )}
      </SectionTitleBar>
      <View {...testId(`${groupId}-CombinedType`)}>
        <RadioButtonGroup
          showGradientLine
          data={combinedData.combinedModifierTypes}
          selectedId={chosen.type}
          onItemSelection={(id) => tap({ type: Number(id) })}
          renderItem={(element) => <Option data={element} />}
        />
      </View>
      <SectionTitleBar title={`${title} QUANTITY`} />
      <View {...testId(`${groupId}-CombinedQuantity`)}>
        <RadioButtonGroup
          showGradientLine
          data={quantitiesFor(combinedData, chosen.type)}
          selectedId={chosen.quantity}
          onItemSelection={(id) => tap({ quantity: Number(id) })}
          renderItem={(element) => <Option data={element} />}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  remove: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: Spacing.Light,
    borderRadius: BorderRadius.High,
    backgroundColor: Colors.white,
  },
});
