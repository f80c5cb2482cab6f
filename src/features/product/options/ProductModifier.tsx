/*
 * Shows one section of a product as a foldable list, with checkboxes if several options may be
 * chosen and radio buttons if only one may. Either group reports a list of ids through
 * handleCustomizeOptionsUpdate, and the parent holds the selection. Below radio buttons, switches
 * for removable ingredients can follow; they read the removals from customisationState and report
 * through updateApplyRemoveModifier instead.
 */
import { SectionTitle } from '@zor/common/domain/product/constants';
import type {
  CustomisationOptionSection,
  CustomizableOptionState,
} from '@zor/common/domain/types/product';
import { CheckboxButtonGroup } from '@zor/common/ui/choice/CheckboxButtonGroup';
import { RadioButtonGroup } from '@zor/common/ui/choice/RadioButtonGroup';
import { Option } from '@zor/common/ui/meal/Option';
import { testId } from '@zor/common/ui/testId';
import { View } from 'react-native';

import { type FoldableRow, OptionSection } from './OptionSection';
import { RevertedToggleData } from './RevertedToggleData';

/**
 * The id is omitted because it comes from item; the other folding props pass through to
 * OptionSection in the rest object.
 */
export interface ProductModifierProps extends Omit<FoldableRow, 'id'> {
  item: CustomisationOptionSection;
  /**
   * A radio section reads only the first entry, and an empty list leaves it without a selection.
   */
  selectedId: (string | number)[];
  handleCustomizeOptionsUpdate: (
    section: CustomisationOptionSection,
    ids: (string | number)[],
  ) => void;
  /** The choices of all sections: what is removed cannot be added, and the other way round. */
  customisationState?: CustomizableOptionState;
  /**
   * selected tells whether the ingredient stays in, which is the reverse of the removal being
   * chosen: switching it off passes false with the removal's id.
   */
  updateApplyRemoveModifier?: (selected: boolean, modifierId: number) => void;
  /**
   * Reaches only the checkbox group; a radio section does not use it.
   */
  handleToggleShowAll?: () => void;
}

/** A list from which one option is chosen, or several. */
export function ProductModifier({
  item,
  selectedId,
  handleCustomizeOptionsUpdate,
  customisationState,
  updateApplyRemoveModifier,
  handleToggleShowAll,
  ...section
}: ProductModifierProps) {
  const { id, title, subTitle, data = [], isMultiple, maximumSelection, footerTitle } = item;
  // With no state or no removals yet, this is an empty list and the switches are on. The
  // comparison below is strict, so 7 does not match "7".
  const removed = customisationState?.[SectionTitle.RemoveModifier] ?? [];
  // The switches appear only once this section holds a choice of its own; until then nothing is
  // drawn below the radio buttons.
  const switches = customisationState?.[id]?.length ? item.revertedToggleData : undefined;
  return (
    <OptionSection id={id} title={title} subTitle={subTitle} {...section}>
      {isMultiple ? (
        <View {...testId(`${title}CheckboxButtonGroup`)}>
          <CheckboxButtonGroup
            showGradientLine
            data={data}
            selectedId={selectedId}
            onItemSelection={(ids) => handleCustomizeOptionsUpdate(item, ids)}
            renderItem={(element) => <Option data={element} />}
            maximumSelection={maximumSelection}
            footerTitle={footerTitle}
            isRemoveSection={id === SectionTitle.RemoveModifier}
            customisationState={customisationState}
            handleToggleShowAll={handleToggleShowAll}
          />
        </View>
      ) : (
        <View {...testId(`${title}RadioButtonGroup`)}>
          <RadioButtonGroup
            showGradientLine
            data={data}
            selectedId={selectedId[0]}
            onItemSelection={(chosen) => handleCustomizeOptionsUpdate(item, [chosen])}
            renderItem={(element) => <Option data={element} />}
          />
          {switches?.map(({ element }) => (
            <RevertedToggleData
              key={element.id}
              id={Number(element.id)}
              name={element.name}
              selected={!removed.includes(element.id)}
              onChange={updateApplyRemoveModifier}
            />
          ))}
        </View>
      )}
    </OptionSection>
  );
}
