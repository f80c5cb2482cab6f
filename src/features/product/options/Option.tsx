/*
 * Turns a customisation element into an option row, with its energy as the single detail and its
 * extra price.
 */
import type { CustomisationElement } from '@zor/common/domain/types/product';

import { OptionRow } from './OptionRow';
import { energy, extraPrice } from './optionTexts';

export const Option = ({ data }: { data: CustomisationElement }) => (
  <OptionRow
    element={data}
    details={[energy(data.nutritionalInfo)]}
    price={extraPrice(data.price)}
  />
);
