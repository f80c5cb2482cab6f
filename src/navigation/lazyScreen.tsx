import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { type ComponentType, lazy, Suspense } from 'react';

/** A screen that is loaded when it is first opened. */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  const Screen = lazy(async () => ({ default: await load() }));
  return function LazyScreen() {
    return (
      <Suspense fallback={<LoadingScreen loading />}>
        <Screen />
      </Suspense>
    );
  };
}
