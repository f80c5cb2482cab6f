/*
 * Checks which parts of a failure end up in the error response, and which heading wins. The rows
 * cover answered failures, a failure with the status in its response, and failures without a
 * usable body.
 */
import { buildErrorResponse } from './buildErrorResponse';

const heading = 'OOPS... SOMETHING WENT WRONG';
const headings = { au: 'No luck, mate', us: 'No luck' };

// In the 404 row the status comes from `code`, since only `response.status` is read before it and
// that row has none. The 401 row has both, and `response.status` wins over the text code.
it.each([
  [
    'an answered failure',
    { code: 404, response: { statusCode: 404, data: { message: 'Gone', title: 'Lost' } } },
    { message: 'Gone', title: 'Lost', statusCode: 404, heading },
  ],
  [
    'a refused session',
    { code: 'ERR_BAD_REQUEST', response: { status: 401, data: { message: 'No' } } },
    { message: 'No', statusCode: 401, heading },
  ],
  ['a time-out', { code: 'ECONNABORTED', response: {} }, { statusCode: 'ECONNABORTED', heading }],
  ['a lost connection', { response: {} }, { statusCode: undefined, heading }],
  [
    'a page instead of a record',
    { code: 502, response: { data: '<p>' } },
    { statusCode: 502, heading },
  ],
  ['a bare text', 'broken', { statusCode: undefined, heading }],
])('describes %s', (_, failure, expected) => {
  // `toEqual` takes an undefined property for an absent one.
  expect(buildErrorResponse(failure)).toEqual(expected);
});

it("takes the back end's heading first, then the caller's", () => {
  expect(buildErrorResponse({ response: {} }, headings).heading).toBe(headings.au);
  expect(buildErrorResponse({ response: { data: { heading: 'CLOSED' } } }, headings).heading).toBe(
    'CLOSED',
  );
});
