/*
 * Shows an ingredient's name and an on/off control below a gradient line. In browsers the whole
 * row is one pressable checkbox, while on other platforms only the switch reacts. Both report the
 * new value with the id, and the caller has to return it through selected, as nothing is stored
 * here.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { Checkbox } from '@zor/common/ui/choice/Checkbox';
import { ChoiceRow } from '@zor/common/ui/choice/ChoiceRow';
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { GradientLine } from '@zor/common/ui/content/GradientLine';

import { IngredientRow } from './IngredientRow';

interface RevertedToggleDataProps {
  /**
   * Handed back to onChange, and part of the default test id: 7 gives "7RevertedToggle".
   */
  id: number;
  name: string;
  /** The ingredient stays in. */
  selected: boolean;
  /**
   * Receives the value after the change: the browser row works it out as !selected, while the
   * switch already delivers the new one.
   */
  onChange?: (selected: boolean, id: number) => void;
  /**
   * Lands on the pressable row in browsers and on the switch itself elsewhere.
   */
  testId?: string;
  nameTestId?: string;
}

/** A removal offered as a switch that is on from the start. */
export const RevertedToggleData = ({
  id,
  name,
  selected,
  onChange,
  testId = `${id}RevertedToggle`,
  nameTestId,
}: RevertedToggleDataProps) => (
  <>
    <GradientLine />
    {operatingSystem.name === 'web' ? (
      <ChoiceRow
        role="checkbox"
        isChosen={selected}
        onPress={() => onChange?.(!selected, id)}
        testId={testId}
      >
        <IngredientRow name={name} nameTestId={nameTestId}>
          <Checkbox selected={selected} />
        </IngredientRow>
      </ChoiceRow>
    ) : (
      <IngredientRow name={name} nameTestId={nameTestId}>
        <OnOffSwitch
          label={name}
          value={selected}
          onValueChange={(isKept) => onChange?.(isKept, id)}
          testId={testId}
        />
      </IngredientRow>
    )}
  </>
);
