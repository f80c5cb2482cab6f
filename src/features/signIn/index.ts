export { FormPage } from './FormPage';
export { MobileCodeDialog } from './MobileCodeDialog';
export { useMobileCodeDialog } from './useMobileCodeDialog';
