import { monitoring } from '@zor/common/platform/monitoring';
import { type ComponentType, useEffect, useState } from 'react';

const RETRY_MS = 3000;

/** Tries until it is loaded. */
export async function loadAtLast<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load();
  } catch (error) {
    monitoring.debug(`A part of a screen was not loaded: ${error}`);
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    return loadAtLast(load);
  }
}

/**
 * A part of a screen that is loaded when it is first drawn, so that the screen shows before it. The
 * placeholder keeps its room until then.
 */
export function lazyPart<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder: ComponentType = () => null,
): ComponentType<Props> {
  let loading: Promise<void> | undefined;
  let loaded: ComponentType<Props> | undefined;

  return function LazyPart(props) {
    const [Part, setPart] = useState(() => loaded);
    useEffect(() => {
      loading ??= loadAtLast(load).then((part) => {
        loaded = part;
      });
      void loading.then(() => setPart(() => loaded));
    }, []);
    return Part ? <Part {...props} /> : <Placeholder />;
  };
}
