import { forgetMissingChunk } from '@zor/common/ui/feedback/reloadOnMissingChunk';
import { type ComponentType, useEffect, useState } from 'react';

import { BlankPage } from './BlankPage';
import { ScreenBoundary } from './ScreenBoundary';

export type LazyScreen<Props extends object = object> = ComponentType<Props> & {
  /** Loads the screen before it is asked for. */
  load: () => Promise<unknown>;
};

/**
 * A screen, or a large part of one, that is loaded when it is first opened. Not with React's `lazy`: it
 * draws what it has waited for in small steps, which takes a phone twice as long.
 */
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

  function Loaded(props: Props) {
    const [{ Screen, error }, setResult] = useState<{
      Screen?: ComponentType<Props>;
      error?: unknown;
    }>({ Screen: loaded });
    useEffect(() => {
      if (!loaded)
        loadOnce().then(
          (Screen) => setResult({ Screen }),
          (error) => setResult({ error }),
        );
    }, []);
    // The boundary offers a new try, which begins here again.
    if (error) throw error;
    return Screen ? <Screen {...props} /> : <Placeholder />;
  }
  const Screen = (props: Props) => (
    <ScreenBoundary>
      <Loaded {...props} />
    </ScreenBoundary>
  );
  return Object.assign(Screen, { load: loadOnce });
}
