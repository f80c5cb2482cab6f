/*
 * Draws one row of a meal part: a radio item for a product, or a button that opens a group of
 * products. `categoryElement` decides which. Both kinds wrap the same `Option` layout and compare
 * with the caller's `selectedId`, so the row has no state of its own. A chosen product can add a
 * switch for an ingredient, whose changes go back to the caller with the modifier's id.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import type { MenuCategory, MultiPartSection } from '../../domain/types/menu';
import type { CustomisationOption } from '../../domain/types/product';
import { icons } from '../artwork/icons';
import { OnOffSwitch } from '../choice/OnOffSwitch';
import { RadioItem } from '../choice/RadioItem';
import { GradientLine } from '../content/GradientLine';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { Option } from './Option';

type RemovalSwitchProps = {
  /** The ingredient. */
  name: string;
  /**
   * True is the switch's on position: the ingredient is kept.
   */
  staysIn: boolean;
  onChange: (staysIn: boolean) => void;
};

/**
 * Keeps no state: it shows the value it is given and reports the wanted one.
 */
const RemovalSwitch = ({ name, staysIn, onChange }: RemovalSwitchProps) => (
  <>
    <View style={styles.row}>
      <AppText style={styles.name}>{name}</AppText>
      <OnOffSwitch label={name} value={staysIn} onValueChange={onChange} />
    </View>
    <GradientLine />
  </>
);

export type MealOptionProps = {
  option: CustomisationOption;
  section: MultiPartSection;
  selectedId?: string | number;
  updateSelectedId: (id: string | number) => void;
  onCustomise: (category: MenuCategory) => void;
  /**
   * True means that the ingredient stays in, as it is handed to the switch as `staysIn`.
   */
  applyRemoveModifier: boolean;
  updateApplyRemoveModifier: (staysIn: boolean, modifierId: number) => void;
};

const testID = (id: string) => testId(`MakeItAMealSection-${id}`);

/**
 * Follows the first id in the product's `removeModifier` into `modifierLookup`; further ids are
 * not considered. A missing product, id or lookup ends in undefined, and then no switch is drawn.
 */
const firstRemovable = ({ products, modifierLookup }: MultiPartSection, productId: unknown) => {
  const product = products.find(({ id }) => id === productId);
  return modifierLookup?.find(({ id }) => id === product?.removeModifier?.[0]);
};

/** A product to choose, or a group of products that has its own screen. */
export const MealOption = ({
  option: { element, disabled, categoryElement },
  section,
  selectedId,
  updateSelectedId,
  onCustomise,
  applyRemoveModifier,
  updateApplyRemoveModifier,
}: MealOptionProps) => {
  const { id } = element;
  // A group counts as chosen when one of its products is selected, which turns the chevron into a
  // tick. Pressing it only calls `onCustomise`; the group's own id is not reported as a selection.
  if (categoryElement) {
    const isChosen = categoryElement.products?.some((product) => product.id === selectedId);
    return (
      <View {...testID(`ListItem-${id}`)}>
        <Pressable
          role="button"
          aria-pressed={isChosen}
          onPress={() => onCustomise(categoryElement)}
          {...testID(`Customisable-ChildItem-${id}`)}
        >
          <Option data={element}>
            <Image
              source={isChosen ? icons.icon_tick_small : icons.icon_chevron_right_small}
              style={styles.state}
            />
          </Option>
        </Pressable>
        <GradientLine />
      </View>
    );
  }

  const isChosen = id === selectedId;
  // Looked up for the chosen product only, so the switch goes away when another option is
  // selected.
  const removable = isChosen ? firstRemovable(section, id) : undefined;
  return (
    <View {...testID(`ListItem-${id}`)}>
      <RadioItem id={id} disabled={disabled} selected={isChosen} selectedOption={updateSelectedId}>
        <Option data={element} {...testID(`ChildItem-${id}`)} />
      </RadioItem>
      <GradientLine />
      {removable && (
        <RemovalSwitch
          name={removable.name}
          staysIn={applyRemoveModifier}
          onChange={(staysIn) => updateApplyRemoveModifier(staysIn, removable.id)}
        />
      )}
    </View>
  );
};

/**
 * The name takes the width that is left, which pushes the switch to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, padding: Spacing.Light },
  name: { ...CommonTypography.bodyBold, flex: 1 },
  state: { width: IconSize.Medium, height: IconSize.Medium, margin: Spacing.Light },
});
