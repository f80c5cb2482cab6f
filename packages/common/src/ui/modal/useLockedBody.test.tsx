/*
 * Runs the lock against a hand-made `document` on the web platform, since the hook touches the
 * page only there. Two hooks share the module's owner count, and the style object shows when the
 * page is locked and freed.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { useLockedBody } from './useLockedBody';

const style = { overflow: '', paddingRight: '4px' };
const page = {
  document: {
    body: { style },
    // 400 - 385 leaves a scroll bar of 15, hence the padding of 15px expected below.
    getElementById: () => ({ offsetWidth: 400, scrollWidth: 385 }),
  },
  getComputedStyle: () => ({ ...style }),
};

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'web');
  Object.assign(globalThis, page);
});
afterEach(() => {
  jest.restoreAllMocks();
  for (const name of Object.keys(page)) Reflect.deleteProperty(globalThis, name);
});

it('frees the page only when the last of two dialogs has gone', () => {
  const first = renderHook(() => useLockedBody());
  // Starts locked, so it is the first owner and the one that stores the old padding.
  const second = renderHook(() => useLockedBody(true));
  act(() => first.result.current[1](true));
  expect(style).toEqual({ overflow: 'hidden', paddingRight: '15px' });

  act(() => first.result.current[1](false));
  expect(style.overflow).toBe('hidden');
  second.unmount();
  expect(style).toEqual({ overflow: 'initial', paddingRight: '4px' });
});
