import { RuntimeConfig } from '../../platform/config';

export interface SessionTokens {
  accessToken?: string;
  refreshToken?: string;
}

export const saveToken = ({ accessToken, refreshToken }: SessionTokens) => {
  RuntimeConfig.accessToken = accessToken ?? '';
  RuntimeConfig.refreshToken = refreshToken ?? '';
};

export const heldTokens = (): Required<SessionTokens> => ({
  accessToken: RuntimeConfig.accessToken,
  refreshToken: RuntimeConfig.refreshToken,
});

let signOuts = 0;

export const dropTokens = () => {
  signOuts += 1;
  saveToken({});
};

/** The access token as it stands; the transport renews it right before sending. */
export const authorization = () => ({ Authorization: RuntimeConfig.accessToken });

/**
 * To be asked before a request that answers with tokens: tells afterwards whether the session is
 * still the same. The answer to one that ended meanwhile must not bring it back.
 */
export const rememberSession = () => {
  const { refreshToken } = RuntimeConfig;
  const signOutsBefore = signOuts;
  return () => RuntimeConfig.refreshToken === refreshToken && signOuts === signOutsBefore;
};
