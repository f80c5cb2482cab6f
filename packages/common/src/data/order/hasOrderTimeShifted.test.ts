import { hasOrderTimeShifted } from './hasOrderTimeShifted';

const MINUTES = 60_000;

it.each([
  [15 * MINUTES, true],
  [15 * MINUTES - 1, false],
  [-15 * MINUTES, false],
])('notes a shift by %i ms: %s', (shift, noted) => {
  const dispatch = jest.fn();
  const start = Date.parse('2024-05-06T02:00:00Z');
  expect(hasOrderTimeShifted(dispatch, start, start + shift)).toBe(noted);
  expect(dispatch.mock.calls).toEqual(
    noted ? [[{ type: 'order/setIgnoreTimeChange', payload: true }]] : [],
  );
});
