/*
 * Loads and changes the member's favourites and maps them onto the loaded menu. A list goes
 * through `takeOver`, which stores it and then derives the cart lines and menu rows from it.
 * Changes send their request, report success and ask for the list again; a failed delete or rename
 * loads the list first and reports afterwards. When a menu arrives, `handleFavouriteUpdateToState`
 * maps the known favourites and, for a signed-in member, starts a reload.
 */
import { call, put, select } from 'typed-redux-saga';
import {
  getFavouriteProducts,
  mapFavouriteToMenu,
} from '../../domain/favourite/favouriteCartItems';
import type { FavouritePayload } from '../../domain/types/favourite';
import { t } from '../../texts';
import { authActions } from '../auth/slice';
import { buildErrorRecord } from '../error/buildErrorResponse';
import { errorActions } from '../error/slice';
import { until, watchLatest, whileSignedIn } from '../store/safeWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import * as api from './api';
import { favouriteActions } from './slice';

function* mapToMenu(favourites: FavouritePayload[]) {
  const { menuStructure: menu } = yield* select(stateSelector(StateEnum.menu));
  // Without a menu both lists become empty, and the action below still marks the mapping as done.
  const favouriteCartItems = menu ? getFavouriteProducts(menu, favourites) : [];
  const favouriteMenuItems = mapFavouriteToMenu(favouriteCartItems);
  yield* put(
    favouriteActions.setFavouriteCartItemsAndMenu({ favouriteCartItems, favouriteMenuItems }),
  );
}

function* takeOver(favourites: FavouritePayload[]) {
  yield* put(favouriteActions.setFavourite(favourites));
  yield* mapToMenu(favourites);
}

/** The menu waits for the favourites no longer. */
function* reportUnmapped(failure: unknown) {
  // The mapped lists stay as they were; only the waiting ends.
  yield* put(favouriteActions.setFavouriteCartItemsAndMenuError());
  yield* put(errorActions.setErrorAPIResponse(buildErrorRecord(failure)));
}

export function* handleFetchFavourite() {
  try {
    // The mapping runs inside the `try` as well, so a favourite that can't be mapped is reported
    // like a failed request.
    yield* takeOver(yield* call(api.getFavourite));
  } catch (failure) {
    yield* put(favouriteActions.error());
    yield* reportUnmapped(failure);
  }
}

function* reportFailedChange(failure: unknown) {
  const error = buildErrorRecord(failure);
  // The back end's heading is shown if it sent one, otherwise a general text.
  yield* put(
    favouriteActions.createFavouriteStatus(error.heading ?? t('UserManagement:errorDesc')),
  );
  yield* put(errorActions.setErrorAPIResponse(error));
}

/** The list on the screen is no longer the member's. A new one clears the report, so it comes first. */
function* takeBackChange(failure: unknown) {
  // `setFavourite` resets `isCRUDFavouriteError`, so in the other order the reload would wipe out
  // the report. A failed reload is handled inside and doesn't stop the report, which then remains
  // as the app's latest failure.
  yield* handleFetchFavourite();
  yield* reportFailedChange(failure);
}

export function* handleCreateFavourite({
  payload,
}: ReturnType<typeof favouriteActions.createFavourite>) {
  try {
    const answer = yield* call(api.createFavouriteItem, payload);
    yield* put(favouriteActions.createFavouriteSuccess(answer));
    // The success action doesn't store the answer. The new favourite, with its id, gets into the
    // state through this reload.
    yield* put(favouriteActions.getFavourite());
  } catch (failure) {
    // Creating changes nothing in the list before the answer, so there is nothing to take back.
    yield* reportFailedChange(failure);
  }
}

export function* handleDeleteFavourite({
  payload,
}: ReturnType<typeof favouriteActions.deleteFavourite>) {
  try {
    const answer = yield* call(api.deleteFavouriteItem, payload);
    yield* put(favouriteActions.deleteFavouriteSuccess(answer));
    const { favourites } = yield* select(stateSelector(StateEnum.favourite));
    // With favourites A and B and a delete of B, A alone is stored and mapped at once. B stays
    // away even if the reload below fails.
    yield* takeOver(favourites.filter(({ favouriteId }) => favouriteId !== payload));
    yield* put(favouriteActions.getFavourite());
  } catch (failure) {
    // The favourite may be gone already, as after a 404, so the back end's list decides what is
    // shown.
    yield* takeBackChange(failure);
  }
}

export function* handleRenameFavourite({
  payload,
}: ReturnType<typeof favouriteActions.renameFavourite>) {
  try {
    // Only the label changes: the line on the screen may lack what this menu doesn't have.
    const { favourites } = yield* select(stateSelector(StateEnum.favourite));
    // The payload is sent whole only when its id is not in the state.
    const stored = favourites.find(({ favouriteId }) => favouriteId === payload.favouriteId);
    const answer = yield* call(api.renameFavourite, {
      ...(stored ?? payload),
      label: payload.label,
    });
    yield* put(favouriteActions.renameFavouriteSuccess(answer));
    yield* put(favouriteActions.getFavourite());
  } catch (failure) {
    yield* takeBackChange(failure);
  }
}

/** Maps the favourites onto a menu that has just arrived. */
export function* handleFavouriteUpdateToState() {
  const { isAuthSuccess } = yield* select(stateSelector(StateEnum.login));
  const { favourites } = yield* select(stateSelector(StateEnum.favourite));
  // Those that are known stand in the menu from its start, and don't push it down later.
  try {
    // A signed-in member with no known favourites is left unmapped here, because the reload below
    // will do it. A guest gets no reload, so the empty list is mapped now and the menu doesn't
    // wait.
    if (favourites.length > 0 || !isAuthSuccess) yield* mapToMenu(favourites);
  } catch (failure) {
    yield* reportUnmapped(failure);
  }
  if (isAuthSuccess) yield* put(favouriteActions.getFavourite());
}

// A list that was asked for before a rename has the old name. No menu waits for a dropped one.
export const watchFetchFavourite = watchLatest(
  favouriteActions.getFavourite,
  until(
    [authActions.unsetToken, favouriteActions.renameFavourite],
    handleFetchFavourite,
    favouriteActions.setFavouriteCartItemsAndMenuError,
  ),
);
/**
 * The three changes run under `whileSignedIn`, since they belong to the member who asked for them.
 */
export const watchCreateFavourite = watchLatest(
  favouriteActions.createFavourite,
  whileSignedIn(handleCreateFavourite),
);
export const watchDeleteFavourite = watchLatest(
  favouriteActions.deleteFavourite,
  whileSignedIn(handleDeleteFavourite),
);
export const watchRenameFavourite = watchLatest(
  favouriteActions.renameFavourite,
  whileSignedIn(handleRenameFavourite),
);

export const favouriteWatchers = [
  watchFetchFavourite,
  watchCreateFavourite,
  watchDeleteFavourite,
  watchRenameFavourite,
];
