import type { ComponentType } from 'react';

/** Phones have no gallery. */
export const GalleryPage: ComponentType | undefined = undefined;
