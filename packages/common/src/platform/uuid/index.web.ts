/** Needs HTTPS or localhost. */
export const createUuid = (): string => crypto.randomUUID();
