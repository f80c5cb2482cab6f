import { t } from '../../texts';
import type { ApiErrorResponse } from '../types/error';

/** What a customer reads about a failure: the back end's own words where it has some. */
export const errorText = (error?: ApiErrorResponse | null) =>
  error?.message || error?.heading || t('Error:defaultErrorHeading');
