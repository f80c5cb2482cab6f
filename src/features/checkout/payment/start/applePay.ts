import { operatingSystem } from '@zor/common/platform/operatingSystem';

export async function checkApplePayAvailability(
  report: (error: Error | null, isAvailable: boolean) => void,
) {
  if (operatingSystem.name !== 'ios') {
    report(new Error('Apple Pay is only available on iOS'), false);
    return;
  }
  try {
    // Asked for after each payment: the first page of the web build needs no payments for that.
    const { RNBrainTreeModule } = await import('@zor/common/platform/payment');
    report(null, await RNBrainTreeModule.isApplePayAvailable());
  } catch (failure) {
    report(failure instanceof Error ? failure : new Error(String(failure)), false);
  }
}
