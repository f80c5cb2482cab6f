import { useNavigation } from '@react-navigation/native';

import { goBack } from '../../navigation/navigate';

/** Answers come late: by then the customer may have left the prompt by the back button. */
export function useClosePrompt() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) goBack();
  };
}
