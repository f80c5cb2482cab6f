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
      // The provider may answer for a sheet that is closed already, while another one is open.
      const close = () => {
        if (sheets.last() === sheet) sheets.send(undefined);
      };
      const sheet: OpenPaymentSheet = {
        request,
        choose: (method) => {
          close();
          resolve(method);
        },
        cancel: () => {
          close();
          reject(new Error('The payment sheet was closed'));
        },
      };
      sheets.send(sheet);
    }),
};
