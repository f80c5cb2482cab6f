/*
 * Compares the exact log text for failures of different shapes; fields that are undefined don't
 * appear in it.
 */
import { getErrorForLogging } from './errorLog';

/**
 * `JSON.stringify` throws on an object that contains itself, which leads to the empty result.
 */
const endless: Record<string, unknown> = {};
endless.self = endless;

it.each([
  [
    { status: 404, url: 'orders/12?token=1', message: 'Not Found' },
    '{"code":404,"url":"orders/12","message":"Not Found"}',
  ],
  [{ response: { status: 500, data: { a: 1 } } }, '{"code":500,"message":"{\\"a\\":1}"}'],
  [{ response: { data: endless } }, '{}'],
  [{ message: 'Late', code: 'ECONNABORTED' }, '{"code":"ECONNABORTED","message":"Late"}'],
  [new Error('Broken'), '{"message":"Broken"}'],
  [42, '{"message":"42"}'],
  [endless, '{}'],
])('writes a failure for the log', (error, text) => expect(getErrorForLogging(error)).toBe(text));
