import { placeholder } from '../../navigation/placeholder';

/** The first page: what it imports loads before anything can be seen. */
export const homeTab = placeholder;
