/*
 * Sends the member's favourites requests through `memberRequest`: list, create, rename and delete.
 * Ids pass through `pathSegment` before they join a path.
 */
import type { FavouritePayload } from '../../domain/types/favourite';
import { pathSegment } from '../http/httpClient';
import { listAnswer } from '../http/listAnswer';
import { memberRequest } from '../http/memberRequest';

/**
 * One page is asked for, so at most the first 100 favourites are requested.
 */
export const getFavourite = async () =>
  listAnswer(
    await memberRequest<FavouritePayload[]>('GET', 'favourites/products?offset=0&limit=100'),
  );

export const createFavouriteItem = (favourite: FavouritePayload) =>
  memberRequest('POST', 'favourites/products', favourite);

export const renameFavourite = (favourite: FavouritePayload) =>
  memberRequest(
    'PATCH',
    `favourites/products/${pathSegment(favourite.favouriteId ?? '')}`,
    favourite,
  );

/**
 * Unlike the rename, this path has no `products` part.
 */
export const deleteFavouriteItem = (favouriteId: string) =>
  memberRequest('DELETE', `favourites/${pathSegment(favouriteId)}`);
