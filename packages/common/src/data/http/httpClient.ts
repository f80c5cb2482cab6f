import { getConfig, RuntimeConfig } from '../../platform/config';
import { DeviceDetails } from '../../platform/device';
import { getAWSToken } from '../../platform/firewallToken';
import { operatingSystem } from '../../platform/operatingSystem';
import { rememberSession } from './session';
import { transport } from './transport';
import type { TransportRequest } from './transportTypes';

export { canceledCode, HttpStatus, timeoutCode } from './httpStatus';

type Headers = Record<string, string>;

/** Its `url` is relative to the base URL; ids in it go through `pathSegment`. */
export interface HttpRequest extends TransportRequest {
  /** Goes to the ordering host behind the web application firewall. */
  useFQDN?: boolean;
}

const commonHeaders = async (): Promise<Headers> => ({
  'x-zor-session-id': RuntimeConfig.sessionId,
  'x-zor-platform-type': `${operatingSystem.name} ${operatingSystem.version}`,
  'x-zor-app-version': RuntimeConfig.appVersion,
  'X-Amz-User-Agent': await DeviceDetails.getUserAgent(),
});

const firewallHeaders = async (): Promise<Headers> => {
  const { token } = await getAWSToken();
  return token ? { Cookie: `aws-waf-token=${token}` } : {};
};

/**
 * An id as one piece of a path. Ids may come from links and must not lead to another path; URLs read
 * "%2E%2E" as ".." too, so a point is encoded twice.
 */
export const pathSegment = (id: string | number) => encodeURIComponent(id).replaceAll('.', '%252E');

export const httpClient = async <Body = unknown>({
  url,
  headers,
  useFQDN,
  ...request
}: HttpRequest) => {
  const isWanted = headers?.Authorization === undefined ? undefined : rememberSession();
  const common = await commonHeaders();
  const { host, fqdn } = RuntimeConfig.api;
  return transport<Body>({
    isWanted,
    ...request,
    url: `${useFQDN ? fqdn : host}/${url}`,
    headers: { ...headers, ...common, ...(useFQDN && (await firewallHeaders())) },
  });
};

/** The device's public address, asked of an outside service. */
export const getIP = async (): Promise<string> => {
  const url = `${getConfig().IP_LOOKUP_URL}/json/`;
  return (await transport<{ IPv4: string }>({ method: 'GET', url })).data.IPv4;
};
