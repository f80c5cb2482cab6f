import { Fragment } from 'react';

/** Android shows what is drawn last over every screen. */
export const OverEverything = Fragment;
