/*
 * Gives the native and the web card one set of props, which keeps them interchangeable.
 */
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

export interface WizardStoreCardProps {
  store: StoreRecord;
  onPress: () => void;
  showAddress: boolean;
}
