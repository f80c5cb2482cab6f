export * from '../../domain/menu/categoryTags';
export * from '../../domain/menu/convertMenu';
export * from '../../domain/menu/hotDrinkTags';
export * from '../../domain/menu/multiParts';
