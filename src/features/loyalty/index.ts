export { CoffeeLoyaltyFeatureFlag } from './cart/CoffeeLoyaltyFeatureFlag';
export { OrderWithVorla } from './cart/OrderWithVorla';
export { VorlaHeader } from './cart/VorlaHeader';
export { VorlaOrderWhite } from './cart/VorlaOrderWhite';
export {
  VorlaWithoutFutureSection,
  type VorlaWithoutFutureSectionProps,
} from './cart/VorlaWithoutFutureSection';
export { CoffeeLoyaltyInfo } from './coffee/CoffeeLoyaltyInfo';
