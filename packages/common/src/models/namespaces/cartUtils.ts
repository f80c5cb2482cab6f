export * from '../../data/cart/logAddedCartItems';
export * from '../../domain/cart/addToCart';
export * from '../rules/menuChange';
