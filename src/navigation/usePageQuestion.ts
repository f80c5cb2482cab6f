import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { navigationRef } from './navigate';
import { permissionQuestions } from './routes';

/** Whether a question is open. It ends when the customer leaves its page, and does not come back with it. */
export function usePageQuestion() {
  const navigation = useNavigation();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (!isOpen) return;
    return navigationRef.addListener('state', () => {
      const { name = '' } = navigationRef.getCurrentRoute() ?? {};
      if (!navigation.isFocused() && !permissionQuestions.includes(name)) setOpen(false);
    });
  }, [isOpen, navigation]);
  return [isOpen, setOpen] as const;
}
