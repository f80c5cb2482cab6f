import { isBackAwaited, isBackTaken } from '@zor/common/platform/backButton';

/** Older browsers do not tell where in their history they are. */
const getIndex = () => window.navigation?.currentEntry?.index ?? 0;

/**
 * A press on the back button is heard of only where the app's own history goes on. So its first page gets
 * an entry below it: a dialog over that page takes the press like any other, else the browser goes on
 * to what lies before the app.
 *
 * Pages from before a reload are passed, too. The navigation would take one for its first page when both
 * have the same address, and a press would change nothing.
 */
export function layGround() {
  window.history.replaceState({ isBelowApp: true }, '');
  window.history.pushState(null, '');
  const first = getIndex();
  const isBelowApp = () => !!window.history.state?.isBelowApp || getIndex() < first;

  let onReturn: (() => void) | undefined;
  const returnToApp = (then = () => {}) => {
    onReturn = then;
    window.history.go(Math.max(1, first - getIndex()));
  };

  window.addEventListener('popstate', (event) => {
    if (!onReturn && !isBelowApp()) return;
    // The navigation is still where it was.
    event.stopImmediatePropagation();
    if (onReturn) {
      onReturn();
      onReturn = undefined;
    } else if (isBackAwaited()) returnToApp(isBackTaken);
    else window.history.back();
  });
  // Nothing lay before the app, or the customer has come back to it.
  window.addEventListener('pointerdown', () => {
    if (!onReturn && isBelowApp()) returnToApp();
  });
}
