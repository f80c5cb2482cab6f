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
 * To be asked before a wait: tells afterwards whether the session is still the same. Nothing may be
 * done in the name of whoever has signed in since, and no answer may bring a session back.
 */
export const rememberSession = () => {
  const signOutsBefore = signOuts;
  return () => signOuts === signOutsBefore;
};
