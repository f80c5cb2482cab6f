export { OrderSetupHeaderContainer } from './header/OrderSetupHeaderContainer';
export { OrderSetupGlobalState } from './wizard/orderSetupGlobalState';
