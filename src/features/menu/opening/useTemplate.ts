import { useAppDispatch } from '@zor/common/data/store/hooks';
import type { AppDispatch } from '@zor/common/data/store/store';
import { findTemplateRoute } from '@zor/common/domain/product/routing';
import { useCallback } from 'react';

import { navigate, push } from '../../../navigation/navigate';
import type { ProductScreenParams } from '../../../navigation/routes';
import { templateScreens } from './templateScreens';

export interface OpenTemplateParams extends Omit<ProductScreenParams, 'multiPart' | 'product'> {
  /** Opens one more screen, even when one of its kind is open already. */
  pushScreen?: boolean;
}

/** Opens the product screen that suits a menu record; without a known template nothing happens. */
function openTemplate(dispatch: AppDispatch, { pushScreen, ...opening }: OpenTemplateParams) {
  const { category } = opening;
  const route = findTemplateRoute(category);
  if (!route) return;
  const { name, prepareParts } = templateScreens[route];
  prepareParts?.(opening).forEach((action) => dispatch(action));
  const open = pushScreen ? push : navigate;
  open(name, { ...opening, multiPart: category, product: category });
}

export function useTemplate() {
  const dispatch = useAppDispatch();
  return useCallback((params: OpenTemplateParams) => openTemplate(dispatch, params), [dispatch]);
}
