/*
 * Gives a screen a title and a back button that leaves through goBack; backTestId lets tests find
 * that button.
 */
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';

import { goBack } from '../../../navigation/navigate';

export const OfferHeader = ({ title, backTestId }: { title: string; backTestId?: string }) => (
  <Header title={title} leftComponent={<BackButton testID={backTestId} onPress={goBack} />} />
);
