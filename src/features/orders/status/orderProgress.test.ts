/*
 * Plays sequences of server answers through the followStatus reducer, starting from
 * unknownProgress, and checks the state they end in. Each row of the table holds a name, the
 * answers in order of arrival and the expected fields. Fields that a row leaves out are not
 * compared.
 */
import type { OrderStatusResponse } from '@zor/common/domain/types/order';

import { followStatus, unknownProgress } from './orderProgress';

type Answer = [code: string, fulfilment?: string, finalisation?: string, delivery?: object];

/**
 * An omitted finalisation takes the progress code, so ['FAILED'] fails in both fields, while
 * ['INPROGRESS', '', 'FAILED'] fails in the finalisation alone.
 */
const status = ([code, orderFulfilmentStatus, finalisation = code, delivery]: Answer) =>
  ({
    orderProgressStatus: {
      orderProgressCode: code,
      orderProgressDisplayName: code,
      orderProgressDisplayColour: 'pink',
    },
    orderFulfilmentStatus,
    orderFinalisationStatus: finalisation,
    delivery,
  }) as OrderStatusResponse;

/**
 * Each answer builds on the state left by the one before. That is why waiting and then cooking
 * ends at 30 000: the second answer does not touch the delay.
 */
const after = (answers: Answer[]) => answers.map(status).reduce(followStatus, unknownProgress);

const placed: Answer = ['CREATED'];
const waiting: Answer = ['INPROGRESS', 'Received'];
const cooking: Answer = ['INPROGRESS', 'Sent to kitchen'];
/**
 * The colour comes from the answer built by status, so it also proves that the initial yellow has
 * been replaced.
 */
const calm = { isFailed: false, bgColor: 'pink' };

it.each<[string, Answer[], object]>([
  ['placed', [placed], { ...calm, pollDelay: 5000, canShowOrderNumber: true }],
  ['waiting for the kitchen', [waiting], { pollDelay: 30_000, canShowOrderNumber: true }],
  ['in the kitchen', [placed, cooking], { pollDelay: 5000, canShowOrderNumber: false }],
  ['in the kitchen after a wait', [waiting, cooking], { pollDelay: 30_000 }],
  ['under way', [['INPROGRESS', 'Received', 'INPROGRESS', {}]], { canShowOrderNumber: false }],
  ['ready', [cooking, ['READY']], { ...calm, pollDelay: null, canShowOrderNumber: true }],
  ['waiting for its courier', [['AWAITING_PICKUP']], { pollDelay: null }],
  ['failed', [['FAILED']], { pollDelay: null, isFailed: true, bgColor: '#d70015' }],
  ['failed in the end', [['INPROGRESS', '', 'FAILED']], { pollDelay: null, isFailed: true }],
  ['failed after all', [cooking, ['RECEIVED', '', 'FAILED']], { pollDelay: null, isFailed: true }],
  ['back at the start', [waiting, placed], { pollDelay: 5000, canShowOrderNumber: true }],
  ['given up', [['ABANDONED']], { pollDelay: null, isFailed: true, bgColor: 'pink' }],
  ['in an unknown state', [waiting, ['LOST']], { pollDelay: 30_000, canShowOrderNumber: true }],
])('follows an order that is %s', (_, answers, expected) => {
  expect(after(answers)).toMatchObject(expected);
});
