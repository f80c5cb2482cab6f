import type { CustomisationOption } from '@zor/common/domain/types/product';
import { GroupFooter } from '@zor/common/ui/choice/GroupFooter';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { SectionTitleBar } from '../options/SectionTitleBar';
import { testId } from '../testId';

const ROWS_WHILE_FOLDED = 3;

export interface MealOptionGroupProps {
  title: string;
  options: CustomisationOption[];
  draw: (option: CustomisationOption) => ReactNode;
}

export function MealOptionGroup({ title, options, draw }: MealOptionGroupProps) {
  const [isUnfolded, setUnfolded] = useState(false);
  return (
    <View {...testId(`${title} SubAccordionTitle`)}>
      <SectionTitleBar title={title} />
      {options.slice(0, isUnfolded ? undefined : ROWS_WHILE_FOLDED).map(draw)}
      {options.length > ROWS_WHILE_FOLDED && (
        <GroupFooter
          footerTitle={title.toUpperCase()}
          showMore={isUnfolded}
          dataLength={options.length}
          handleShowAll={() => setUnfolded(!isUnfolded)}
        />
      )}
    </View>
  );
}
