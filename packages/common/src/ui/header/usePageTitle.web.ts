import { use, useEffect } from 'react';

import { afterPaint } from '../../platform/afterPaint';
import { IsPageInFront } from '../modal/pageInFront';

const appName = document.title;

/** Names the page in the browser's tab and history while it is in front. */
export function usePageTitle(title?: string) {
  const isInFront = use(IsPageInFront);
  useEffect(() => {
    if (!title || !isInFront) return;
    // The address follows the page: any sooner, the page before would get the title.
    return afterPaint(() => {
      document.title = `${title} | ${appName}`;
    });
  }, [title, isInFront]);
}
