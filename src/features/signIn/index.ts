export { FormPage } from './FormPage';
export { MobileCodeDialog } from './MobileCodeDialog';
