export * from '../../domain/restaurant/fuzzySearch';
export * from '../../domain/restaurant/restaurants';
