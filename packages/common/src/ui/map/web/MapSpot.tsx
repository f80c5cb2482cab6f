import type { CSSProperties, ReactNode } from 'react';

import type { WorldPoint } from '../../../domain/map/mercator';

export interface MapSpotProps {
  /** Points from the middle of the map. */
  offset: WorldPoint;
  width: number;
  height: number;
  /** Stands with its lower edge on the place, else with its middle. */
  isUpright?: boolean;
  isSelected?: boolean;
  label: string;
  testId?: string;
  onPress?: () => void;
  children: ReactNode;
}

const plain: CSSProperties = {
  position: 'absolute',
  left: '50%',
  top: '50%',
  padding: 0,
  border: 0,
  background: 'none',
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'flex-end',
};

/** Something that stands on the map; a button when it can be pressed. */
export const MapSpot = ({
  offset,
  width,
  height,
  isUpright = false,
  isSelected = false,
  label,
  testId,
  onPress,
  children,
}: MapSpotProps) => {
  const up = isUpright ? height : height / 2;
  const style = {
    ...plain,
    width,
    height,
    zIndex: isSelected ? 2 : 1,
    filter: isSelected ? 'drop-shadow(0 5px 4px rgba(0, 0, 0, 0.3))' : undefined,
    transform: `translate(${offset.x - width / 2}px, ${offset.y - up}px)`,
  };
  if (!onPress) {
    return (
      <div role="img" aria-label={label} data-testid={testId} style={style}>
        {children}
      </div>
    );
  }
  return (
    <button
      type="button"
      aria-label={label}
      aria-pressed={isUpright ? isSelected : undefined}
      data-testid={testId}
      onClick={(event) => {
        event.stopPropagation();
        onPress();
      }}
      style={{ ...style, cursor: 'pointer' }}
    >
      {children}
    </button>
  );
};
