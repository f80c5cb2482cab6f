export { locales, type Region } from '../texts';
