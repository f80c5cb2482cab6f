import {
  BrazeSubscriptionGroupStatus,
  BrazeSubscriptionGroupType,
  type SubscriptionGroup,
} from '@zor/common/domain/types/user';

/** What the customer has chosen for each channel, where it differs from nothing at all. */
export type Choices = Partial<Record<BrazeSubscriptionGroupType, boolean>>;

const { SMS, EMAIL, PUSH_NOTIFICATIONS } = BrazeSubscriptionGroupType;
const { SUBSCRIBED, UNSUBSCRIBED } = BrazeSubscriptionGroupStatus;

const storedStatus = (groups: SubscriptionGroup[], type: BrazeSubscriptionGroupType) =>
  groups.find((group) => group.type === type)?.status;

/** The choices for channels that the back end has stored nothing for. */
export const withoutStored = (choices: Choices, groups: SubscriptionGroup[]): Choices =>
  Object.fromEntries(
    Object.entries(choices).filter(([type]) => !groups.some((group) => group.type === type)),
  );

/** The position of each switch: the customer's own, else what the back end has stored. */
export const readSwitches = (groups: SubscriptionGroup[], choices: Choices) => {
  const isOn = (type: BrazeSubscriptionGroupType) =>
    choices[type] ?? storedStatus(groups, type) === SUBSCRIBED;
  return { [SMS]: isOn(SMS), [EMAIL]: isOn(EMAIL), [PUSH_NOTIFICATIONS]: isOn(PUSH_NOTIFICATIONS) };
};

export type Switches = ReturnType<typeof readSwitches>;

/** A channel that the back end does not know yet counts as changed. */
export const changedGroups = (
  groups: SubscriptionGroup[],
  switches: Switches,
): SubscriptionGroup[] =>
  [SMS, EMAIL, PUSH_NOTIFICATIONS]
    .map((type) => ({ type, status: switches[type] ? SUBSCRIBED : UNSUBSCRIBED }))
    .filter(({ type, status }) => status !== storedStatus(groups, type));

export const asksForPush = (changes: SubscriptionGroup[]) =>
  changes.some(({ type, status }) => type === PUSH_NOTIFICATIONS && status === SUBSCRIBED);
