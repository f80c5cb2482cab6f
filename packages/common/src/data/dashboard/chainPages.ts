import { AppSettings } from '../../platform/config';
import type { RootState } from '../store/rootReducer';

/** The chain's web pages. The remote settings can move them; the build knows where they stand else. */
export const chainPages = ({ dashboard: { mobileAppConfig } }: RootState) => ({
  contact: mobileAppConfig?.zendeskSupportFormUrl || AppSettings.zendeskSupportFormUrl,
  nutrition: mobileAppConfig?.nutritionUrl || AppSettings.allergenStatementSiteUrl,
  terms: mobileAppConfig?.termsAndConditions || AppSettings.termsAndConditionsUrl,
  privacy: mobileAppConfig?.privacyPolicy || AppSettings.privacyPolicyUrl,
});
