/*
 * Shows one radio group and two checkbox groups built from the same options. The selections live
 * here and go down together with their setters. Both checkbox lists are also joined in
 * `selection`, which each checkbox group receives, so that it can take the choices of the other
 * into account.
 */
import type { CustomisationElement } from '@zor/common/domain/types/product';
import { CheckboxButtonGroup } from '@zor/common/ui/choice/CheckboxButtonGroup';
import { RadioButtonGroup } from '@zor/common/ui/choice/RadioButtonGroup';
import { AppText } from '@zor/common/ui/text/AppText';
import { CommonTypography } from '@zor/common/ui/theme/typography';
import { useState } from 'react';

import { Sample } from './Sample';
import { SmallChoices } from './SmallChoices';

const LONG = 'Slow cooked beef with everything that fits into it';
/**
 * Ids count from 1, so Cheese is 1, Guacamole 3, Beans 5 and the long text 6. Only Beans is
 * disabled.
 */
const options = ['Cheese', 'Jalapeños', 'Guacamole', 'Sour cream', 'Beans', LONG].map(
  (name, index) => ({
    element: { id: index + 1, name },
    disabled: name === 'Beans',
  }),
);
const renderName = ({ name }: CustomisationElement) => (
  <AppText style={CommonTypography.bodyBold}>{name}</AppText>
);

export const ChoiceSection = () => {
  // Id 3 is Guacamole, the first option left after `slice(2)`, so the radio group starts with a
  // choice that is in its list.
  const [one, setOne] = useState<string | number>(3);
  // Cheese starts as an extra and Guacamole as removed. Both are within `slice(0, 3)`, so the last
  // group shows an extra next to a removed ingredient from the first render.
  const [extras, setExtras] = useState<(string | number)[]>([1]);
  const [removed, setRemoved] = useState<(string | number)[]>([3]);
  const selection = { extras, removeIngredient: removed };
  return (
    <>
      <Sample name="RadioButtonGroup: plain, disabled, long">
        <RadioButtonGroup
          data={options.slice(2)}
          renderItem={renderName}
          selectedId={one}
          onItemSelection={setOne}
          showGradientLine
        />
      </Sample>
      <Sample name="CheckboxButtonGroup: at most 2 extras">
        <CheckboxButtonGroup
          data={options}
          selectedId={extras}
          onItemSelection={setExtras}
          renderItem={renderName}
          footerTitle="EXTRAS"
          maximumSelection={2}
          customisationState={selection}
          showGradientLine
        />
      </Sample>
      <Sample name="removed ingredients: an extra cannot be removed">
        <CheckboxButtonGroup
          data={options.slice(0, 3)}
          selectedId={removed}
          onItemSelection={setRemoved}
          renderItem={renderName}
          footerTitle="REMOVE INGREDIENT"
          isRemoveSection
          customisationState={selection}
          showGradientLine
        />
      </Sample>
      <SmallChoices />
    </>
  );
};
