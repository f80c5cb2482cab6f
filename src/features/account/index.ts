export { AccountObserver } from './AccountObserver';
export { MobileVerificationContainer } from './mobile/MobileVerificationContainer';
export { signOut } from './signOut/signOut';
