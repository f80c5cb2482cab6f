import { loading } from './loading';
import { spinner } from './spinner';

/** Every animation under the name of its file. */
export const animations: Record<string, object> = { loading, spinner };
