/*
 * Draws one row per option as a radio group and passes the id of the pressed row straight to the
 * caller. It keeps no choice of its own: a row looks chosen only while its id equals `selectedId`,
 * so the caller has to hand the new id back.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import type { CustomisationElement, CustomisationOption } from '../../domain/types/product';
import { GradientLine } from '../content/GradientLine';
import { RadioItem } from './RadioItem';

export type RadioButtonGroupProps = {
  data: CustomisationOption[];
  renderItem: (element: CustomisationElement) => ReactNode;
  /**
   * Compared with `===`: the number 1 does not match an option whose id is the string '1'.
   */
  selectedId?: string | number;
  onItemSelection: (id: string | number) => void;
  /** A line between the rows. */
  showGradientLine?: boolean;
};

/**
 * With three options, lines follow index 0 and 1 but not 2, so none closes the list.
 */
export const RadioButtonGroup = ({
  data,
  renderItem,
  selectedId,
  onItemSelection,
  showGradientLine,
}: RadioButtonGroupProps) => (
  <View role="radiogroup">
    {data.map(({ element, disabled }, index) => (
      <Fragment key={String(element.id)}>
        <RadioItem
          id={element.id}
          selected={element.id === selectedId}
          disabled={disabled}
          selectedOption={onItemSelection}
        >
          {renderItem(element)}
        </RadioItem>
        {showGradientLine && index < data.length - 1 && <GradientLine />}
      </Fragment>
    ))}
  </View>
);
