import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

let owners = 0;
let unlockPage = () => {};

const stopPageScroll = (rootId: string) => {
  const { style } = document.body;
  const inset = getComputedStyle(document.body).paddingRight;
  const root = document.getElementById(rootId);
  const scrollBar = root ? root.offsetWidth - root.scrollWidth : 0;
  style.overflow = 'hidden';
  // Without its scroll bar the page would jump to the right.
  if (scrollBar) style.paddingRight = `${scrollBar}px`;
  return () => {
    style.overflow = 'initial';
    if (scrollBar) style.paddingRight = inset;
  };
};

const lockPage = (rootId: string) => {
  if (owners === 0) unlockPage = stopPageScroll(rootId);
  owners += 1;
  return () => {
    owners -= 1;
    if (owners === 0) unlockPage();
  };
};

/** Keeps the web page from scrolling as long as any component asks for it. */
export const useLockedBody = (initialLocked = false, rootId = 'root') => {
  const [isLocked, setLocked] = useState(initialLocked);
  const [lastInitial, setLastInitial] = useState(initialLocked);
  if (lastInitial !== initialLocked) {
    setLastInitial(initialLocked);
    setLocked(initialLocked);
  }
  useEffect(
    () => (isLocked && Platform.OS === 'web' ? lockPage(rootId) : undefined),
    [isLocked, rootId],
  );
  return [isLocked, setLocked] as const;
};
