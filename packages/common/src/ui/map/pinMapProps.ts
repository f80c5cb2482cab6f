import type { ImageSourcePropType } from 'react-native';

import type { MapArea } from '../../domain/map/mercator';
import type { GeoPoint } from '../../domain/types/restaurant';

export interface MapPin extends GeoPoint {
  id: string;
  /** For screen readers. */
  label: string;
  /** Its lower middle stands on the place. Without one a plain yellow pin does. */
  picture?: ImageSourcePropType;
  /** Of the square picture; the large yellow pin fills the whole box of a pin. */
  size?: number;
  /** Stands out: over the others, with a shadow and in no cluster. */
  isSelected?: boolean;
  testId?: string;
}

export interface PinMapProps {
  /** Where the map opens. It moves whenever this area changes; the customer may move it too. */
  area: MapArea;
  pins: readonly MapPin[];
  /** Gathers pins that would cover each other. */
  isClustered?: boolean;
  /** Shows the customer's position, with a button that leads there. */
  showsCustomer?: boolean;
  customer?: GeoPoint;
  onPressPin?: (id: string) => void;
  /** A press beside the pins. */
  onPressMap?: () => void;
  /** Stands in a scrolling page: one finger scrolls the page, two zoom the map. */
  isEmbedded?: boolean;
  /** Height of what covers the map's upper edge: points. */
  coveredAbove?: number;
  testId?: string;
}

/** What a pin's picture stands in, and where a press meets it. */
export const PIN_BOX = { width: 60, height: 68 } as const;
