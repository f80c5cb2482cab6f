import { forgetMissingChunk } from '@zor/common/ui/feedback/reloadOnMissingChunk';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { type ComponentType, lazy, Suspense, useState } from 'react';

import { ScreenBoundary } from './ScreenBoundary';

/** A screen, or a large part of one, that is loaded when it is first opened. */
export function lazyScreen<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  // React keeps a failure too, so that a new try needs a new lazy component.
  const prepare = () =>
    lazy(async () => {
      const Screen = await load();
      forgetMissingChunk();
      return { default: Screen };
    });
  let prepared = prepare();

  return function LazyScreen(props) {
    const [Screen, setScreen] = useState(() => prepared);
    const loadAgain = () => {
      prepared = prepare();
      setScreen(() => prepared);
    };
    return (
      <ScreenBoundary onTryAgain={loadAgain}>
        <Suspense fallback={<LoadingScreen loading />}>
          <Screen {...props} />
        </Suspense>
      </ScreenBoundary>
    );
  };
}
