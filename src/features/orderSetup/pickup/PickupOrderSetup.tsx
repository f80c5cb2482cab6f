import type { StepProps } from '../wizard/stepProps';
import { PickupForm } from './PickupForm';

/** The time of the pickup or the table, once a restaurant is chosen. */
export function PickupOrderSetup(props: StepProps) {
  const { ChosenStore } = props.state;
  return ChosenStore ? <PickupForm key={ChosenStore.id} {...props} store={ChosenStore} /> : null;
}
