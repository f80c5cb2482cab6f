import { useFocusEffect } from '@react-navigation/native';
import { getValueFromAsyncStorage, saveValueInAsyncStorage } from '@zor/common/platform/storage';
import { useCallback, useEffect, useRef, useState } from 'react';

const COUNT_KEY = 'promotionCount';

/**
 * How many promotions the last visit had: marketing's cards arrive late, and must not push away what
 * the customer is about to press. None any more once the home page has been left.
 */
export function usePromotionsRoom(count: number) {
  const [expected, setExpected] = useState(0);
  const shown = useRef(count);

  useEffect(() => {
    void getValueFromAsyncStorage(COUNT_KEY).then((kept) => setExpected(Number(kept)));
  }, []);

  useEffect(() => {
    shown.current = count;
    if (count > 0) void saveValueInAsyncStorage(COUNT_KEY, String(count));
  }, [count]);

  useFocusEffect(
    useCallback(
      () => () => {
        setExpected(0);
        void saveValueInAsyncStorage(COUNT_KEY, String(shown.current));
      },
      [],
    ),
  );
  return expected;
}
