import { useFocusEffect } from '@react-navigation/native';
import { getValueFromAsyncStorage, saveValueInAsyncStorage } from '@zor/common/platform/storage';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';

const COUNT_KEY = 'promotionCount';
/** By then nobody will answer: some browsers keep marketing out. */
const LONGEST_MS = 8000;

const keepCount = (count: number) => void saveValueInAsyncStorage(COUNT_KEY, String(count));

/**
 * How many promotions the last visit had: marketing's cards arrive late, and must not push away what
 * the customer is about to press. None any more once it is known what there is, or the home page has
 * been left.
 */
export function usePromotionsRoom(count: number, isKnown: boolean) {
  const [expected, setExpected] = useState(0);

  // An effect after the first drawing would be too late for it.
  useLayoutEffect(() => {
    void getValueFromAsyncStorage(COUNT_KEY).then((kept) => setExpected(Number(kept)));
  }, []);

  useEffect(() => {
    if (isKnown) return keepCount(count);
    const timer = setTimeout(() => {
      setExpected(0);
      keepCount(0);
    }, LONGEST_MS);
    return () => clearTimeout(timer);
  }, [isKnown, count]);

  useFocusEffect(useCallback(() => () => setExpected(0), []));
  return isKnown ? 0 : expected;
}
