import { Accordion } from '@zor/common/ui/content/Accordion';
import { Colors } from '@zor/common/ui/theme/palette';
import type { ReactNode } from 'react';

export interface OptionSectionProps {
  id: string;
  title: string;
  subTitle?: string;
  /** A choice is missing here. */
  error?: boolean;
  expand?: boolean;
  /** Receives `expand` as it was when the title was pressed. */
  handleUpdateExpandList?: (id: string, expand: boolean) => void;
  children: ReactNode;
}

/** Whether a choice is folded away, and whether it is missing. */
export type FoldableRow = Pick<
  OptionSectionProps,
  'id' | 'error' | 'expand' | 'handleUpdateExpandList'
>;

/** One choice of a product screen: its title folds it away. */
export const OptionSection = ({
  id,
  error,
  expand = false,
  handleUpdateExpandList,
  ...section
}: OptionSectionProps) => (
  <Accordion
    id={id}
    expand={expand}
    onExpandChanged={() => handleUpdateExpandList?.(id, expand)}
    subTitleStyle={error && { color: Colors.red }}
    {...section}
  />
);
