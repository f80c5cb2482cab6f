export * from './account';
export * from './barcode';
export * from './cart';
export * from './favourite';
export * from './locations';
