import { type ComponentType, useState } from 'react';

import { lazyPart } from './lazyPart';

/** A dialog or sheet that is loaded when it first opens. It stays from then on, to fade out. */
export function lazyDialog<Props extends { isVisible: boolean }>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  const Dialog = lazyPart(load);

  return function LazyDialog(props) {
    const [wasOpened, setOpened] = useState(false);
    if (props.isVisible && !wasOpened) setOpened(true);
    return wasOpened && <Dialog {...props} />;
  };
}
