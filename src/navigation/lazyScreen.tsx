import { forgetMissingChunk } from '@zor/common/ui/feedback/reloadOnMissingChunk';
import { type ComponentType, lazy, Suspense, useState } from 'react';

import { BlankPage } from './BlankPage';
import { ScreenBoundary } from './ScreenBoundary';

export type LazyScreen<Props extends object = object> = ComponentType<Props> & {
  /** Loads the screen before it is asked for. */
  load: () => Promise<unknown>;
};

/** A screen, or a large part of one, that is loaded when it is first opened. */
export function lazyScreen<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder: ComponentType = BlankPage,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const loadOnce = async () => {
    loaded ??= await load();
    forgetMissingChunk();
    return loaded;
  };
  // React keeps a failure too, so that a new try needs a new lazy component.
  const prepare = () => lazy(async () => ({ default: await loadOnce() }));
  let prepared = prepare();

  function Screen(props: Props) {
    const [Loaded, setLoaded] = useState(() => loaded ?? prepared);
    const loadAgain = () => {
      prepared = prepare();
      setLoaded(() => prepared);
    };
    return (
      <ScreenBoundary onTryAgain={loadAgain}>
        <Suspense fallback={<Placeholder />}>
          <Loaded {...props} />
        </Suspense>
      </ScreenBoundary>
    );
  }
  return Object.assign(Screen, { load: loadOnce });
}
