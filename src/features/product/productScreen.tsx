import { useRoute } from '@react-navigation/native';
import { usePageTitle } from '@zor/common/ui/header/usePageTitle';
import { type ComponentType, useState } from 'react';

import { lazyScreen } from '../../navigation/lazyScreen';
import { useProductParams } from './useProductScreen';

/** Changes whenever the open screen is led to another product. */
function useOpening() {
  const { params } = useRoute();
  const [opening, setOpening] = useState({ params, number: 0 });
  if (opening.params !== params) setOpening({ params, number: opening.number + 1 });
  return opening.number;
}

/** A screen that forgets its choices when a link or an offer opens another product in it. */
export const freshForEachProduct = (Screen: ComponentType) =>
  function ProductScreen() {
    usePageTitle(useProductParams().category.name);
    return <Screen key={useOpening()} />;
  };

export const productScreen = (load: () => Promise<ComponentType>, Placeholder?: ComponentType) =>
  lazyScreen(async () => freshForEachProduct(await load()), Placeholder);
