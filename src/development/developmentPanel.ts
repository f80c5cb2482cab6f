import type { ComponentType } from 'react';

/** Phones have no address to open it with. */
export const DevelopmentPanel: ComponentType | undefined = undefined;
