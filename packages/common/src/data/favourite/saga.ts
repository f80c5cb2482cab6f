import { call, put, select } from 'typed-redux-saga';
import {
  getFavouriteProducts,
  mapFavouriteToMenu,
} from '../../domain/favourite/favouriteCartItems';
import type { FavouritePayload } from '../../domain/types/favourite';
import type { MenuStructure } from '../../domain/types/menu';
import { t } from '../../texts';
import { buildErrorRecord } from '../error/buildErrorResponse';
import { errorActions } from '../error/slice';
import { watchLatest, whileSignedIn } from '../store/safeWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import * as api from './api';
import { favouriteActions } from './slice';

function* mapToMenu(favourites: FavouritePayload[], menu?: MenuStructure) {
  const favouriteCartItems = menu ? getFavouriteProducts(menu, favourites) : [];
  const favouriteMenuItems = mapFavouriteToMenu(favouriteCartItems);
  yield* put(
    favouriteActions.setFavouriteCartItemsAndMenu({ favouriteCartItems, favouriteMenuItems }),
  );
}

export function* handleFetchFavourite() {
  try {
    const favourites = yield* call(api.getFavourite);
    yield* put(favouriteActions.setFavourite(favourites));
    const { menuStructure } = yield* select(stateSelector(StateEnum.menu));
    yield* mapToMenu(favourites, menuStructure);
  } catch (failure) {
    yield* put(favouriteActions.error());
    yield* put(errorActions.setErrorAPIResponse(buildErrorRecord(failure)));
  }
}

function* reportFailedChange(failure: unknown) {
  const error = buildErrorRecord(failure);
  yield* put(
    favouriteActions.createFavouriteStatus(error.heading ?? t('UserManagement:errorDesc')),
  );
  yield* put(errorActions.setErrorAPIResponse(error));
}

export function* handleCreateFavourite({
  payload,
}: ReturnType<typeof favouriteActions.createFavourite>) {
  try {
    const answer = yield* call(api.createFavouriteItem, payload);
    yield* put(favouriteActions.createFavouriteSuccess(answer));
    yield* put(favouriteActions.getFavourite());
  } catch (failure) {
    yield* reportFailedChange(failure);
  }
}

export function* handleDeleteFavourite({
  payload,
}: ReturnType<typeof favouriteActions.deleteFavourite>) {
  try {
    const answer = yield* call(api.deleteFavouriteItem, payload);
    yield* put(favouriteActions.deleteFavouriteSuccess(answer));
    yield* put(favouriteActions.getFavourite());
  } catch (failure) {
    yield* reportFailedChange(failure);
  }
}

export function* handleRenameFavourite({
  payload,
}: ReturnType<typeof favouriteActions.renameFavourite>) {
  try {
    // Only the label changes: the line on the screen may lack what this menu doesn't have.
    const { favourites } = yield* select(stateSelector(StateEnum.favourite));
    const stored = favourites.find(({ favouriteId }) => favouriteId === payload.favouriteId);
    const answer = yield* call(api.renameFavourite, {
      ...(stored ?? payload),
      label: payload.label,
    });
    yield* put(favouriteActions.renameFavouriteSuccess(answer));
  } catch (failure) {
    // The unsaved label already stands in the list. A new list clears the report, so it comes first.
    yield* handleFetchFavourite();
    yield* reportFailedChange(failure);
  }
}

function* isSignedIn() {
  return (yield* select(stateSelector(StateEnum.login))).isAuthSuccess;
}

/** Maps the member's favourites onto a menu that has just arrived. */
export function* handleFavouriteUpdateToState(menu: MenuStructure) {
  try {
    // Those that are known stand in the menu from its start, and don't push it down later.
    const { favourites: known } = yield* select(stateSelector(StateEnum.favourite));
    if (known.length > 0 && (yield* isSignedIn())) yield* mapToMenu(known, menu);
    const favourites = (yield* isSignedIn()) ? yield* call(api.getFavourite) : [];
    // The member may have signed out meanwhile.
    yield* mapToMenu((yield* isSignedIn()) ? favourites : [], menu);
  } catch (failure) {
    yield* put(favouriteActions.setFavouriteCartItemsAndMenuError());
    yield* put(errorActions.setErrorAPIResponse(buildErrorRecord(failure)));
  }
}

export const watchFetchFavourite = watchLatest(
  favouriteActions.getFavourite,
  whileSignedIn(handleFetchFavourite, favouriteActions.resetStatus),
);
export const watchCreateFavourite = watchLatest(
  favouriteActions.createFavourite,
  whileSignedIn(handleCreateFavourite, favouriteActions.resetStatus),
);
export const watchDeleteFavourite = watchLatest(
  favouriteActions.deleteFavourite,
  whileSignedIn(handleDeleteFavourite, favouriteActions.resetStatus),
);
export const watchRenameFavourite = watchLatest(
  favouriteActions.renameFavourite,
  whileSignedIn(handleRenameFavourite, favouriteActions.resetStatus),
);

export const favouriteWatchers = [
  watchFetchFavourite,
  watchCreateFavourite,
  watchDeleteFavourite,
  watchRenameFavourite,
];
