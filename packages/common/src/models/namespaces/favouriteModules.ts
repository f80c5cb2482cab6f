export * from '../../data/favourite/updateFavouriteToState';
export * from '../../domain/favourite/favouriteCartItems';
export * from '../../domain/favourite/favouriteMatch';
export * from '../../domain/favourite/favouritePayload';
