export { CoffeeLoyaltyFeatureFlag } from './cart/CoffeeLoyaltyFeatureFlag';
export { EmptyCart } from './cart/EmptyCart';
export { OrderWithVorla } from './cart/OrderWithVorla';
export { VorlaHeader } from './cart/VorlaHeader';
export { VorlaOrderWhite } from './cart/VorlaOrderWhite';
export { VorlaWithoutFutureSection } from './cart/VorlaWithoutFutureSection';
export { CoffeeLoyaltyInfo } from './coffee/CoffeeLoyaltyInfo';
