/*
 * One state holds the name of the open dialog, and each dialog compares its own name with it. The
 * buttons set that name and closing clears it. Message dialogs come from a table of props, while
 * `InputDialogs` and `Sheets` receive the same `open` and `close` and pick out the names they
 * know.
 */
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ModalWithButton, type ModalWithButtonProps } from '@zor/common/ui/dialog/ModalWithButton';
import { useState } from 'react';

import { InputDialogs } from './InputDialogs';
import { Sample } from './Sample';
import { Sheets } from './Sheets';

/**
 * Each name must match exactly what a dialog compares with, or its button opens nothing. The first
 * four are keys of `dialogs`, the next four belong to `InputDialogs`.
 */
const names = [
  'Offline',
  'Question',
  'Long',
  'Busy',
  'Code',
  'Wrong code',
  'Favourite',
  'Error',
  'Sheet',
  'Options',
  'Notice',
  'Notice in a sheet',
];

/**
 * A function rather than a constant, so the texts are looked up while rendering, after `Gallery`
 * has set the region. The props are spread over a default "Leave" button: Offline and Long replace
 * it, Question and Busy keep it.
 */
const dialogs = (close: () => void): Record<string, Partial<ModalWithButtonProps>> => ({
  Offline: {
    image: images.illustration_error,
    title: t('OrderManagement:offlineHeading'),
    messageBold: t('OrderManagement:offlineMessage'),
    primaryButton: { name: t('OrderManagement:offlineButton'), action: close },
  },
  Question: {
    title: 'Leave your order?',
    message: 'Your cart will be emptied.',
    messageBold: 'This cannot be undone.',
    linkText: 'More about your cart',
    linkPress: () => {},
    secondaryButton: { name: 'Keep it', action: close },
  },
  Long: {
    small: true,
    image: images.illustration_location,
    title: 'We changed our terms and conditions for members',
    message: Array(12).fill('Please read them before you go on.').join(' '),
    secondaryButton: { name: 'Remind me later', action: close },
    primaryButton: { name: 'Read them now', action: close },
  },
  Busy: { title: 'Delete your account?', showCloseButton: false, primaryButtonLoading: true },
});

/** `open` in the page's address names the dialog that is open at first. */
export const DialogsSection = () => {
  // The address is read for the first render only. With `?open=Long` the Long dialog starts open;
  // without the parameter, null becomes undefined and none is.
  const [open, setOpen] = useState(
    () => new URLSearchParams(globalThis.location.search).get('open') ?? undefined,
  );
  const close = () => setOpen(undefined);
  return (
    <Sample name="One after another, also one over the other">
      {names.map((name) => (
        <PrimaryBlackButton key={name} buttonName={name} onClick={() => setOpen(name)} />
      ))}
      {Object.entries(dialogs(close)).map(([name, props]) => (
        <ModalWithButton
          key={name}
          isVisible={open === name}
          modalId={name}
          onModalClose={close}
          primaryButton={{ name: 'Leave', action: close }}
          {...props}
        />
      ))}
      <InputDialogs open={open} close={close} />
      <Sheets open={open} close={close} />
    </Sample>
  );
};
