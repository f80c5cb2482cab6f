import { randomUUID } from 'expo-crypto';

/** A random version 4 UUID. On the web it needs HTTPS or localhost. */
export const createUuid = (): string => randomUUID();
