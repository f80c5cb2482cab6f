/*
 * Lists options as checkbox rows, three at first, with a footer that expands the list when there
 * are more. The choice itself belongs to the parent: a press goes from GroupItem to select, which
 * hands a new list of ids to onItemSelection, and the rows change once selectedId comes back. Only
 * the expanded state is kept here.
 */
import { type ReactNode, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';

import { SectionTitle } from '../../domain/product/constants';
import type {
  CustomisationElement,
  CustomisationOption,
  CustomizableOptionState,
} from '../../domain/types/product';
import { testId } from '../testId';
import { GroupFooter } from './GroupFooter';
import { GroupItem } from './GroupItem';

const ROWS_WHILE_COLLAPSED = 3;

type OptionId = string | number;

export type CheckboxButtonGroupProps = {
  data: CustomisationOption[];
  selectedId: OptionId[];
  /** Receives the whole new choice. */
  onItemSelection: (ids: OptionId[]) => void;
  renderItem: (element: CustomisationElement) => ReactNode;
  /** The section's name in capitals, such as "EXTRAS". */
  footerTitle?: string;
  /** None or 0: no limit. */
  maximumSelection?: number;
  isRemoveSection?: boolean;
  /** When given, what is removed cannot be added as an extra, and the other way round. */
  customisationState?: CustomizableOptionState;
  handleToggleShowAll?: () => void;
  showGradientLine?: boolean;
};

export const CheckboxButtonGroup = ({
  data,
  selectedId,
  onItemSelection,
  renderItem,
  footerTitle = '',
  maximumSelection,
  isRemoveSection = false,
  customisationState,
  handleToggleShowAll,
  showGradientLine = false,
}: CheckboxButtonGroupProps) => {
  const [isExpanded, setExpanded] = useState(false);
  const opposite = isRemoveSection ? SectionTitle.ExtraModifier : SectionTitle.RemoveModifier;
  const chosenThere = customisationState?.[opposite] ?? [];
  // With a limit of 2 and two ids chosen, the unchosen rows are disabled, but the chosen ones can
  // still be released to make room.
  const isFull = !!maximumSelection && selectedId.length >= maximumSelection;

  // Builds a new array each time and leaves the parent's selectedId untouched; the order is that
  // of choosing.
  const select = (id: OptionId, wasSelected: boolean) =>
    onItemSelection(
      wasSelected ? selectedId.filter((selected) => selected !== id) : [...selectedId, id],
    );
  const toggleShowAll = () => {
    handleToggleShowAll?.();
    // Has to be set up before the state changes, as it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpanded(!isExpanded);
  };

  return (
    <View {...testId(`${footerTitle}FlatList`)}>
      {data
        .slice(0, isExpanded ? undefined : ROWS_WHILE_COLLAPSED)
        .map(({ element, disabled }, index) => {
          // The comparison is strict: an id of 1 does not match "1", so selectedId must hold the
          // ids in the type the elements use.
          const isSelected = selectedId.includes(element.id);
          return (
            <GroupItem
              key={String(element.id)}
              element={element}
              selected={isSelected}
              disabled={disabled || chosenThere.includes(element.id) || (isFull && !isSelected)}
              renderItem={renderItem}
              isRemoveSection={isRemoveSection}
              showGradientLine={showGradientLine && index < data.length - 1}
              validateSelection={select}
            />
          );
        })}
      {data.length > ROWS_WHILE_COLLAPSED && (
        <GroupFooter
          footerTitle={footerTitle}
          showMore={isExpanded}
          dataLength={data.length}
          handleShowAll={toggleShowAll}
        />
      )}
    </View>
  );
};
