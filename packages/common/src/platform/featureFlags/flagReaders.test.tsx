/*
 * Counts the drawings of one component to prove that changes elsewhere in the client do not redraw
 * it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { createFlagClient, FeatureFlagProvider, useFeatureIsOn } from '.';

it('draws a reader again only when its flag has changed', () => {
  const client = createFlagClient(jest.fn());
  const drawn = jest.fn();
  function Reader() {
    drawn();
    return <Text>{useFeatureIsOn('coffee') ? 'on' : 'off'}</Text>;
  }
  render(
    <FeatureFlagProvider growthbook={client}>
      <Reader />
    </FeatureFlagProvider>,
  );
  // The flag reads false before and after this change, so the count stays at one; only the switch
  // to true adds the second drawing.
  act(() => void client.setAttributes({ storeId: 12 }));
  expect(drawn).toHaveBeenCalledTimes(1);

  act(() => void client.setFeatures({ coffee: { defaultValue: true } }));
  screen.getByText('on');
  expect(drawn).toHaveBeenCalledTimes(2);
});
