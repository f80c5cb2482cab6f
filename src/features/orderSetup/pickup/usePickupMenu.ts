import { buildErrorResponse } from '@zor/common/data/error/buildErrorResponse';
import { getMenu } from '@zor/common/data/menu/api';
import { useAppSelector } from '@zor/common/data/store/hooks';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import type { MenuStructure } from '@zor/common/domain/types/menu';
import { useEffect, useState } from 'react';

interface Loaded {
  menu?: MenuStructure;
  error?: ApiErrorResponse;
}

/**
 * A restaurant's menu for pickup. It stays apart from the menu that the customer orders from, which
 * only a confirmed set-up may change.
 */
export function usePickupMenu(storeId: number) {
  const held = useAppSelector((state) => state.menu.menuStructure);
  const isHeld = held?.store.storeId === storeId;
  const [loaded, setLoaded] = useState<Loaded>({});
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (isHeld) return;
    let isCurrent = true;
    getMenu(storeId).then(
      (menu) => isCurrent && setLoaded({ menu }),
      (failure) => isCurrent && setLoaded({ error: buildErrorResponse(failure) }),
    );
    return () => {
      isCurrent = false;
    };
  }, [storeId, isHeld, attempt]);

  const reloadMenu = () => {
    setLoaded({});
    setAttempt(attempt + 1);
  };
  return { ...(isHeld ? { menu: held } : loaded), reloadMenu };
}
