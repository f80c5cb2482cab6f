import { loading } from './loading';
import { loadingSeasonal } from './loadingSeasonal';
import { spinner } from './spinner';

/** Every animation under the name of its file. */
export const animations: Record<string, object> = {
  loading,
  loading_seasonal: loadingSeasonal,
  spinner,
};
