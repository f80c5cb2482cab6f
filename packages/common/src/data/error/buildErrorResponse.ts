import type { ApiErrorResponse, ServerErrorBody } from '../../domain/types/error';
import { RuntimeConfig } from '../../platform/config';
import { ErrorTexts, locales, textsOf } from '../../texts';

type Failure = {
  code?: number | string;
  response?: { status?: number; data?: unknown };
} | null;

/** The back end's own words about a failure; absent when it did not answer with a record. */
export const getErrorBody = (failure: unknown): ServerErrorBody | undefined => {
  const body = (failure as Failure)?.response?.data;
  return body && typeof body === 'object' && !Array.isArray(body) ? { ...body } : undefined;
};

/** The failure without a heading: the error slice finds one. */
export const buildErrorRecord = (failure: unknown): ApiErrorResponse => ({
  ...getErrorBody(failure),
  // Only a refused session still has the transport's own form, with the status in its response.
  statusCode: (failure as Failure)?.response?.status ?? (failure as Failure)?.code,
});

/** What the slices keep of a failure; `headings` replace the default one. */
export const buildErrorResponse = (
  failure: unknown,
  headings?: { au: string; us: string },
): ApiErrorResponse => {
  const record = buildErrorRecord(failure);
  const { version } = RuntimeConfig;
  const ownHeading = version === locales.AU ? headings?.au : headings?.us;
  const defaultHeading = textsOf(ErrorTexts, version).defaultErrorHeading;
  return { ...record, heading: record.heading ?? ownHeading ?? defaultHeading };
};
