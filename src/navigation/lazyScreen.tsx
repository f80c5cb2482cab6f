import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { type ComponentType, lazy, Suspense } from 'react';

/** A screen, or a large part of one, that is loaded when it is first shown. */
export function lazyScreen<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  const Screen = lazy<ComponentType<Props>>(async () => ({ default: await load() }));
  return function LazyScreen(props: Props) {
    return (
      <Suspense fallback={<LoadingScreen loading />}>
        <Screen {...props} />
      </Suspense>
    );
  };
}
