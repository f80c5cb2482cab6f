/*
 * Draws one labelled switch for each toggle. It keeps no state: a change is reported with the
 * toggle's id, and the caller must pass new toggles for it to hold.
 */
import { TestingId } from '@zor/common/domain/product/constants';
import type { CustomisationToggle } from '@zor/common/domain/types/product';
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { View } from 'react-native';

import { IngredientRow } from '../options/IngredientRow';
import { testId } from '@zor/common/ui/testId';

/**
 * A value of true keeps the ingredient, false leaves it out. The ids must differ, as they are also
 * the rows' React keys.
 */
export interface IngredientSwitchesProps {
  toggles: CustomisationToggle[];
  onChange: (id: number, value: boolean) => void;
}

/** The ingredients that can be left out. */
export const IngredientSwitches = ({ toggles, onChange }: IngredientSwitchesProps) => (
  <>
    <GradientLine />
    <View {...testId(TestingId.CustomiseToggle)}>
      {toggles.map(({ id, label, value }) => (
        <IngredientRow key={id} name={label}>
          <OnOffSwitch
            label={label}
            value={value}
            onValueChange={(isKept) => onChange(id, isKept)}
            testId="SimpleProductSpiceSwitch"
          />
        </IngredientRow>
      ))}
    </View>
  </>
);
