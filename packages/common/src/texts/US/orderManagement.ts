/*
 * The Australian ordering texts with American spelling and units for distance and energy. Keys not
 * named here keep their Australian text through the spread.
 */
import { orderManagement as au } from '../AU/orderManagement';

export const orderManagement: typeof au = {
  ...au,
  distanceUnit: 'miles',
  nutrionalInfo: 'The average adult daily energy intake is 20,800cal',
  defaultBundleSelectionText: 'Please customize',
  customizeTacoSection: 'CUSTOMIZE',
  tacoMultipartSectionSelection: 'Please customize',
  bundleMultipartCustomizeSectionTitle: 'CUSTOMIZE MEAL',
  energyUnit: 'cal',
  VUVIIdentifierSectionTitle: 'CUSTOMIZE',
};
