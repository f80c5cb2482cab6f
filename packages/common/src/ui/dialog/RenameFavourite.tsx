/*
 * Asks for a new name for a favourite. The draft and the error live here, and the owner hears of a
 * name only through `onSave`. The dialog is visible as long as it is mounted, so the owner closes
 * it by no longer drawing it.
 */
import { useState } from 'react';

import { t } from '../../texts';
import { ModalWithInput } from './ModalWithInput';

export interface RenameFavouriteProps {
  name: string;
  onSave: (name: string) => void;
  onClose: () => void;
}

export function RenameFavourite({ name, onSave, onClose }: RenameFavouriteProps) {
  // `name` is read on mounting only; a later change does not replace the draft.
  const [typed, setTyped] = useState(name);
  const [error, setError] = useState('');
  const save = () => {
    // Spaces alone count as no name: they bring up the error and never reach `onSave`.
    if (typed.trim()) onSave(typed);
    else setError(t('Favourite:nameError'));
  };
  return (
    <ModalWithInput
      isVisible
      testId={t('Favourite:renameTitle')}
      title={t('Favourite:renameTitle')}
      message={t('Favourite:renameBody')}
      inputLabel={t('Favourite:renameLabel')}
      inputValue={typed}
      onTextChange={setTyped}
      isInputError={!!error}
      inputErrorMessage={error}
      primaryButton={{ name: t('Favourite:saveButton'), action: save }}
      onModalClose={onClose}
    />
  );
}
