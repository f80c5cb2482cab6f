export * from '../../domain/menu/menuContent';
export * from '../../domain/menu/menuHours';
export * from '../../domain/menu/mergeMenuSection';
