import type { ComponentType } from 'react';

/** Phones show the page of the web build. */
export const PaymentPage: ComponentType | undefined = undefined;
