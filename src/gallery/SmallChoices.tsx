/*
 * Shows the small choice controls in their states. Controls that can be tried out get their value
 * from state here and report changes back through a setter; those that only show a state get fixed
 * values, with a callback that does nothing or none at all. Each toggle keeps its own tab, so the
 * two samples switch separately.
 */
import { icons } from '@zor/common/ui/artwork/icons';
import { Checkbox } from '@zor/common/ui/choice/Checkbox';
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { RadioItem } from '@zor/common/ui/choice/RadioItem';
import { SegmentedControl } from '@zor/common/ui/choice/SegmentedControl';
import { ActiveTabType, ToggleSelect } from '@zor/common/ui/choice/ToggleSelect';
import { WheelColumn } from '@zor/common/ui/choice/WheelColumn';
import { AppText } from '@zor/common/ui/text/AppText';
import { CommonTypography } from '@zor/common/ui/theme/typography';
import { useState } from 'react';

import { Row, Sample } from './Sample';

const noop = () => {};
/**
 * The wheel's selection is a number and not one of these texts: counted from zero, the starting
 * value 1 is 11:15 am.
 */
const times = ['11:00 am', '11:15 am', '11:30 am', '11:45 am', '12:00 pm'];

/**
 * Holds the active tab for one ToggleSelect. The tuple type demands exactly two titles, left and
 * then right.
 */
const Toggle = ({ titles: [leftTitle, rightTitle] }: { titles: [string, string] }) => {
  // The update handler sets the opposite of the tab it is given: LEFT leads to RIGHT, anything
  // else to LEFT. It therefore relies on being told which tab was active; given the tab just
  // pressed, it would put the old one back.
  const [tab, setTab] = useState(ActiveTabType.LEFT);
  return (
    <ToggleSelect
      leftTitle={leftTitle}
      rightTitle={rightTitle}
      activeTab={tab}
      onUpdateTab={(active) =>
        setTab(active === ActiveTabType.LEFT ? ActiveTabType.RIGHT : ActiveTabType.LEFT)
      }
    />
  );
};

export const SmallChoices = () => {
  const [isOn, setOn] = useState(true);
  // Holds the text of the segment itself, so the starting value has to be spelled like an entry of
  // values.
  const [segment, setSegment] = useState('None');
  const [time, setTime] = useState(1);
  return (
    <>
      <Sample name="RadioItem: chosen and disabled">
        <RadioItem id="asap" selected disabled selectedOption={noop}>
          <AppText style={CommonTypography.bodyBold}>As soon as possible</AppText>
        </RadioItem>
      </Sample>
      <Sample name="Checkbox: empty, chosen, disabled, in error, with a cross">
        <Row>
          <Checkbox selected={false} />
          <Checkbox selected />
          <Checkbox selected disabled />
          <Checkbox selected={false} disabled error />
          <Checkbox selected customImage={icons.icon_close} />
        </Row>
      </Sample>
      <Sample name="ToggleSelect: plain, long">
        <Toggle titles={['Sign in', 'Join']} />
        <Toggle titles={['Pick up in the restaurant', 'Drive through and collect']} />
      </Sample>
      <Sample name="OnOffSwitch: plain, disabled">
        <Row>
          <OnOffSwitch label="Salsa" value={isOn} onValueChange={setOn} />
          <OnOffSwitch label="Beans" value disabled onValueChange={noop} />
        </Row>
      </Sample>
      <Sample name="SegmentedControl">
        <SegmentedControl
          values={['None', '$1', '$2', 'Other']}
          selected={segment}
          onSelect={setSegment}
        />
      </Sample>
      <Sample name="WheelColumn">
        <Row>
          <WheelColumn label="Time" options={times} selected={time} onSelect={setTime} />
        </Row>
      </Sample>
    </>
  );
};
