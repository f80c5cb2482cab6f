import type { ReactNode } from 'react';

export const AutofillForm = ({ children }: { children: ReactNode }) => (
  <form
    autoComplete="on"
    style={{ display: 'contents' }}
    onSubmit={(event) => event.preventDefault()}
    onKeyDown={(event) => {
      // Enter would press the first button of the form, which clears the field.
      if (event.key === 'Enter' && event.target instanceof HTMLInputElement) event.preventDefault();
    }}
  >
    {children}
  </form>
);
