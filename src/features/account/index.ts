export { AccountObserver } from './AccountObserver';
export { MemberDialogs } from './MemberDialogs';
export { signOut } from './signOut/signOut';
