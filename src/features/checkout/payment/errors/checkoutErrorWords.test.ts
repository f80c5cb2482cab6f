/*
 * Runs the choice of words through a table of checkout errors and order errors. Where both are
 * present, the checkout under way must win over the declined payment.
 */
import { checkoutErrorWords } from './checkoutErrorWords';

const declined = { statusCode: 400, heading: 'PAYMENT DECLINED', message: 'Try another card.' };
const underWay = { statusCode: 421, message: 'The checkout has begun.' };

it.each([
  ['nothing without an error', null, null, undefined],
  ['nothing for an order error of its own', null, { statusCode: 400 }, undefined],
  ['the words of the server', declined, null, { title: 'PAYMENT DECLINED', button: 'OK, GOT IT' }],
  [
    'general words for a failing server',
    { ...declined, statusCode: 503 },
    null,
    {
      title: 'Oops...something went wrong',
    },
  ],
  [
    'that a checkout is under way',
    declined,
    underWay,
    {
      title: 'ORDER NOT PLACED',
      message: underWay.message,
      button: 'TRY AGAIN',
    },
  ],
])('tells %s', (_, error, orderError, words) => {
  // The match is partial, so a row names just the fields it cares about; the 503 row checks that
  // the server's own heading gives way.
  const told = checkoutErrorWords({ error, hasUnexpectedError: false }, orderError);
  if (words) expect(told).toMatchObject(words);
  else expect(told).toBeUndefined();
});
