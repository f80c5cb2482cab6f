import { type ComponentType, useEffect, useState } from 'react';

const RETRY_MS = 3000;

/**
 * A part of a screen that is loaded when it is first drawn, so that the screen shows before it. The
 * placeholder keeps its room until then.
 */
export function lazyPart<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder: ComponentType = () => null,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function LazyPart(props) {
    const [Part, setPart] = useState(() => loaded);
    useEffect(() => {
      if (loaded) return;
      let retry: ReturnType<typeof setTimeout>;
      const attempt = async () => {
        try {
          loaded = await load();
          setPart(() => loaded);
        } catch {
          retry = setTimeout(attempt, RETRY_MS);
        }
      };
      void attempt();
      return () => clearTimeout(retry);
    }, []);
    return Part ? <Part {...props} /> : <Placeholder />;
  };
}
