import type { NativePaymentMethod } from '../../domain/types/payment';
import { createFeed } from '../recorder';
import type { PaymentSheetRequest } from './types';

export interface OpenPaymentSheet {
  request: PaymentSheetRequest;
  choose: (method: NativePaymentMethod) => void;
  cancel: () => void;
}

const sheets = createFeed<OpenPaymentSheet | undefined>();

/** The app's own sheet, where the provider draws none. The screens that pay show it. */
export const paymentSheet = {
  current: sheets.last,
  subscribe: sheets.subscribe,
  ask: (request: PaymentSheetRequest) =>
    new Promise<NativePaymentMethod>((resolve, reject) => {
      sheets.last()?.cancel();
      sheets.send({
        request,
        choose: (method) => {
          sheets.send(undefined);
          resolve(method);
        },
        cancel: () => {
          sheets.send(undefined);
          reject(new Error('The payment sheet was closed'));
        },
      });
    }),
};
