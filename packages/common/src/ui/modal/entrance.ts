import type { ViewProps } from 'react-native';

export type EnteringViewProps = ViewProps & { entrance: 'fades' | 'rises' };

export const ENTRANCE_MS = 300;

/** How far below its place a rising view starts. */
export const RISE = 500;
