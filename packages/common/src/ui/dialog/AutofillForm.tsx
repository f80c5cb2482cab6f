import type { ReactNode } from 'react';

/** Only browsers need a form around a field to offer stored values. */
export const AutofillForm = ({ children }: { children: ReactNode }) => children;
