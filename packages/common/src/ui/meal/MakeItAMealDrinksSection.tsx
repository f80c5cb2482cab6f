/*
 * Lays out the choices of one meal part, either as one flat list or as two titled groups that can
 * fold. The section sorts the options by whether they have a `categoryElement`, drops a group that
 * is empty, and picks the layout from the number of groups left. Each group keeps its own folded
 * state, while the rows come from the caller's `renderItem`, so the selection stays outside.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CustomisationOption } from '../../domain/types/product';
import { GroupFooter } from '../choice/GroupFooter';
import { GradientLine } from '../content/GradientLine';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

type SubAccordionProps = { title: string; children?: ReactNode };

/** A titled block that is always open. */
const SubAccordion = ({ title, children }: SubAccordionProps) => (
  <View {...testId(`${title} SubAccordionTitle`)}>
    <View style={styles.bar}>
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
    </View>
    <GradientLine />
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: { minHeight: 74, justifyContent: 'center', paddingHorizontal: Spacing.Light },
  title: centredOnLine(CommonTypography.titleFour),
});

export type MakeItAMealDrinksSectionProps = {
  mealOptionData: CustomisationOption[];
  /** Customisable drinks lead. */
  breakfast: boolean;
  renderItem: (option: CustomisationOption) => ReactNode;
};

/**
 * Also the limit for the footer: 3 options show no footer, while 4 start as 3 rows with a footer
 * that is told the full count of 4.
 */
const ROWS_WHILE_FOLDED = 3;

const DrinksGroup = ({
  title,
  options,
  renderItem,
}: {
  title: string;
  options: CustomisationOption[];
  renderItem: MakeItAMealDrinksSectionProps['renderItem'];
}) => {
  // Held per group, so unfolding one leaves the other alone. When true, the slice ends at
  // `undefined` and lets all rows through.
  const [isUnfolded, setUnfolded] = useState(false);
  return (
    <SubAccordion title={title}>
      {options.slice(0, isUnfolded ? undefined : ROWS_WHILE_FOLDED).map(renderItem)}
      {options.length > ROWS_WHILE_FOLDED && (
        <GroupFooter
          footerTitle={title.toUpperCase()}
          showMore={isUnfolded}
          dataLength={options.length}
          handleShowAll={() => setUnfolded(!isUnfolded)}
        />
      )}
      <GradientLine />
    </SubAccordion>
  );
};

/** Splits a part that has both customisable and plain choices into two titled groups. */
export const MakeItAMealDrinksSection = ({
  mealOptionData,
  breakfast,
  renderItem,
}: MakeItAMealDrinksSectionProps) => {
  const groups = [
    { title: 'Café Lunto!', options: mealOptionData.filter((option) => option.categoryElement) },
    { title: 'Soft Drinks', options: mealOptionData.filter((option) => !option.categoryElement) },
  ].filter(({ options }) => options.length > 0);
  // One kind alone, or no option at all, gets no titles; the rows then keep the order of the data
  // and do not fold.
  if (groups.length < 2) {
    return (
      <>
        {mealOptionData.map(renderItem)}
        <GradientLine />
      </>
    );
  }
  // `groups` has the customisable choices first, so breakfast takes it as it is and other meals a
  // reversed copy. With the title as key, a group stays unfolded if the order changes.
  return (breakfast ? groups : [...groups].reverse()).map((group) => (
    <DrinksGroup key={group.title} {...group} renderItem={renderItem} />
  ));
};
