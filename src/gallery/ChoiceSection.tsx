import type { CustomisationElement } from '@zor/common/domain/types/product';
import { Checkbox } from '@zor/common/ui/choice/Checkbox';
import { CheckboxButtonGroup } from '@zor/common/ui/choice/CheckboxButtonGroup';
import { RadioButtonGroup } from '@zor/common/ui/choice/RadioButtonGroup';
import { ActiveTabType, ToggleSelect } from '@zor/common/ui/choice/ToggleSelect';
import { icons } from '@zor/common/ui/artwork/icons';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/typography';
import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from './Sample';

const options = ['Cheese', 'Jalapeños', 'Guacamole', 'Sour cream', 'Beans'].map((name, index) => ({
  element: { id: index + 1, name },
  disabled: name === 'Beans',
}));
const renderName = ({ name }: CustomisationElement) => (
  <AppText style={Typography.bodyBold}>{name}</AppText>
);

export const ChoiceSection = () => {
  const [one, setOne] = useState<string | number>(3);
  const [extras, setExtras] = useState<(string | number)[]>([1]);
  const [removed, setRemoved] = useState<(string | number)[]>([3]);
  const [tab, setTab] = useState(ActiveTabType.LEFT);
  const selection = { extras, removeIngredient: removed };
  return (
    <>
      <Sample name="RadioButtonGroup, the last option disabled">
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
      <Sample name="Checkbox: empty, chosen, disabled, in error, with a cross">
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <Checkbox selected={false} />
          <Checkbox selected />
          <Checkbox selected disabled />
          <Checkbox selected={false} disabled error />
          <Checkbox selected customImage={icons.icon_close} />
        </View>
      </Sample>
      <Sample name="ToggleSelect">
        <ToggleSelect
          leftTitle="Sign in"
          rightTitle="Join"
          activeTab={tab}
          onUpdateTab={(active) =>
            setTab(active === ActiveTabType.LEFT ? ActiveTabType.RIGHT : ActiveTabType.LEFT)
          }
        />
      </Sample>
    </>
  );
};
