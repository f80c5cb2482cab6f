import type { GeoPoint } from '../../domain/types/restaurant';

export type LookAroundPreviewProps = GeoPoint;

/** Street-level pictures of a place; only iOS has them. */
export const LookAroundPreview = (_place: LookAroundPreviewProps): React.ReactNode => null;
