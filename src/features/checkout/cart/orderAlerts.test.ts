/*
 * Checks which alert texts orderAlerts returns for pairs of an order and an error, from no alert
 * to several.
 */
import type { OrderResponse } from '@zor/common/domain/types/order';

import { orderAlerts } from './orderAlerts';

/**
 * The spread is shallow: a basket in changes replaces the default one whole. The cast lets a case
 * leave out fields of the response.
 */
const order = (changes: object) =>
  ({
    orderId: 'o-1',
    basket: { basketItems: [], storeInvalidProducts: [] },
    ...changes,
  }) as unknown as OrderResponse;
const unsold = order({ basket: { basketItems: [], storeInvalidProducts: [{ id: 1 }] } });
/**
 * The first item covers lists that are null, and the second hides the unsold choice inside a part,
 * so the check has to descend into parts.
 */
const unsoldMilk = order({
  basket: {
    basketItems: [
      { addModifiers: null, parts: null },
      { parts: [{ addModifiers: [{ id: 702, isValid: false }] }] },
    ],
  },
});
const PROBLEM = 'There is a problem with your order';

it.each([
  ['nothing wrong', order({}), undefined, []],
  ['a refusal', null, { statusCode: 400, message: 'Closed.' }, ['Closed.']],
  ['a refusal without words', null, { statusCode: 400 }, [PROBLEM]],
  ['a failing server', null, { statusCode: 503 }, []],
  ['a status with a dialog of its own', order({}), { statusCode: 421 }, []],
  ['no answer', order({}), { statusCode: 'ECONNABORTED' }, [PROBLEM]],
  ['no connection', order({}), {}, [PROBLEM]],
  ['products that are not sold', unsold, undefined, [PROBLEM]],
  ['a choice that is not sold', unsoldMilk, undefined, [PROBLEM]],
  [
    'errors in the basket',
    order({ errors: [{ errorDescription: 'Too small.' }, { errorDescription: '' }] }),
    { statusCode: 400, message: 'Closed.' },
    ['Too small.', PROBLEM],
  ],
])('tells of %s', (_, answer, error, alerts) => {
  // In the last case the order's own errors win over the message "Closed.", and the empty
  // description becomes the general text.
  expect(orderAlerts(answer, error)).toEqual(alerts);
});
