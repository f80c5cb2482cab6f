import { requireOptionalNativeModule } from 'expo';

type FirewallTokenModule = { getAWSToken: () => Promise<{ token: string }> };

const firewall = requireOptionalNativeModule<FirewallTokenModule>('FirewallToken');

/** The token that the firewall before the ordering host asks for; empty without the service. */
export const getAWSToken = async (): Promise<{ token: string }> =>
  firewall ? firewall.getAWSToken() : { token: '' };
