import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** On Android the stage button makes room for the keyboard. */
export function useStageButton() {
  const [isVisible, setVisible] = useState(true);
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => setVisible(true));
    return () => listener.remove();
  }, []);
  return [isVisible, () => setVisible(false)] as const;
}
