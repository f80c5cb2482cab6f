export { PaymentOutcome } from './payment/PaymentOutcome';
