import type { AxiosResponse } from 'axios';

import { getConfig, RuntimeConfig } from '../../platform/config';
import { DeviceDetails } from '../../platform/device';
import { getAWSToken } from '../../platform/firewallToken';
import { operatingSystem } from '../../platform/operatingSystem';
import { transport } from './transport';

export { canceledCode, HttpStatus, timeoutCode } from './httpStatus';

type Headers = Record<string, string>;

export interface HttpRequest {
  method: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';
  /** Relative to the base URL; ids in it go through `pathSegment`. */
  url: string;
  headers?: Headers;
  queryParams?: Record<string, string | number | boolean | null | undefined>;
  data?: unknown;
  abortController?: AbortController;
  /** Goes to the ordering host behind the web application firewall. */
  useFQDN?: boolean;
  /** Keeps the token that it was given, whoever is signed in when it is sent. */
  skipsTokenRefresh?: boolean;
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
  method,
  url,
  headers,
  queryParams,
  data,
  abortController,
  useFQDN,
  skipsTokenRefresh,
}: HttpRequest): Promise<AxiosResponse<Body>> => {
  const common = await commonHeaders();
  const { host, fqdn, timeout } = RuntimeConfig.api;
  return transport.request<Body>({
    method,
    url: `${useFQDN ? fqdn : host}/${url}`,
    headers: {
      ...(headers ? { ...headers, ...common } : { ...common, 'Content-Type': 'application/json' }),
      ...(useFQDN && (await firewallHeaders())),
    },
    params: queryParams,
    data: data || undefined,
    timeout,
    signal: abortController?.signal,
    skipsTokenRefresh,
  });
};

/** The device's public address, asked of an outside service. */
export const getIP = async (): Promise<string> => {
  const { data } = await transport.get<{ IPv4: string }>(`${getConfig().IP_LOOKUP_URL}/json/`, {
    timeout: RuntimeConfig.api.timeout,
  });
  return data.IPv4;
};
