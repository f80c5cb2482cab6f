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
    'that nothing was taken when no answer came',
    { statusCode: 'ECONNABORTED' },
    null,
    {
      title: 'ORDER NOT PLACED',
      message: expect.stringContaining("haven't been charged"),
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
  [
    'that nobody knows yet',
    { ...declined, statusCode: 504, isTimeout: true },
    null,
    {
      button: 'CHECK AGAIN',
    },
  ],
])('tells %s', (_, error, orderError, words) => {
  const told = checkoutErrorWords({ error, hasUnexpectedError: false }, orderError);
  if (words) expect(told).toMatchObject(words);
  else expect(told).toBeUndefined();
});
