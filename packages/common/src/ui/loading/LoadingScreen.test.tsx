/*
 * Plays scripts of waits and property changes against the loading screen under fake timers, then
 * checks which texts are there. The expected times rest on a description delay of 10 seconds and
 * on 2 seconds for each rotating part.
 */
import { act, render, screen } from '@testing-library/react-native';

import { LoadingScreen, type LoadingScreenProps } from './LoadingScreen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each step: seconds to wait, or new properties. */
const play = (...steps: (number | LoadingScreenProps)[]) => {
  // Properties add up from step to step: after { loading: false } a later { loading: true } still
  // has the description or text given before.
  let props: LoadingScreenProps = { loading: true };
  // Mounted idle, so that loading begins with the first step that brings properties.
  render(<LoadingScreen loading={false} />);
  for (const step of steps) {
    if (typeof step === 'number') act(() => jest.advanceTimersByTime(step * 1000));
    else screen.rerender(<LoadingScreen {...(props = { ...props, ...step })} />);
  }
};
const isShown = (text: string) => !!screen.queryByText(text);

describe('the description', () => {
  // In the third case the 5 seconds under OLD count for LONG too, since the timer asks whether
  // there is a description, not which. Taking it back, or a pause in loading, starts the count
  // anew.
  it.each<[string, (number | LoadingScreenProps)[], boolean]>([
    ['not before its time', [{ description: 'LONG' }, 9.9], false],
    ['after 10 seconds', [{ description: 'LONG' }, 10], true],
    [
      'of new wording without a new delay',
      [{ description: 'OLD' }, 5, { description: 'LONG' }, 5],
      true,
    ],
    [
      'not before a second phase has lasted as long',
      [{ description: 'LONG' }, 5, { loading: false }, { loading: true }, 9.9],
      false,
    ],
    [
      'no longer once it was taken back',
      [{ description: 'LONG' }, 11, { description: '' }, { description: 'LONG' }, 5],
      false,
    ],
  ])('shows %s', (_, steps, expected) => {
    play(...steps);
    expect(isShown('LONG')).toBe(expected);
  });
});

describe('the rotating text', () => {
  const texts = ['ONE', 'TWO', 'THREE', 'FOUR'];
  // ONE comes at 0 s and TWO at 2 s. In the fourth case the wording changes at 1 s and 2 s, yet
  // the timers already set keep their own parts, so TWO stays.
  it.each<[string, (number | LoadingScreenProps)[], string[]]>([
    ['starts with the first part', [{ normalText: 'ONE||TWO' }, 0], ['ONE']],
    ['stays with the last part', [{ normalText: 'ONE||TWO' }, 60], ['TWO']],
    ['has no single part', [{ normalText: 'ONE' }, 60], []],
    [
      'goes on through a change of wording, also after its last part',
      [
        { normalText: 'ONE||TWO' },
        1,
        { normalText: 'THREE||FOUR' },
        1,
        { normalText: 'ONE||FOUR' },
        9,
      ],
      ['TWO'],
    ],
    [
      'starts again with the next phase',
      [{ normalText: 'ONE||TWO' }, 3, { loading: false }, 9, { loading: true }, 0],
      ['ONE'],
    ],
  ])('%s', (_, steps, expected) => {
    play(...steps);
    // The whole list is compared, so a part that should have gone fails the test as well.
    expect(texts.filter(isShown)).toEqual(expected);
  });
});
