/*
 * Paints the lowest layer of the web map from the camera alone. Far out, an svg of coasts and
 * borders covers a white grid; as the world grows the svg fades and the grid is left. A camera
 * move changes the svg's viewBox and the grid's background offsets, not the shapes themselves.
 */
import { memo } from 'react';

import { type Camera, type Frame } from '../../../domain/map/camera';
import { getRegion } from '../../../domain/region';
import { landShapes, WORLD_WIDTH } from './landShapes';

const SEA = '#dce7ec';
const LAND = '#f4f3ee';
const LINE = '#c9c9c4';

/** The coast is too rough to be shown nearer than this; it fades until there. */
const FADE = { from: 30_000, to: 120_000 };

/**
 * Without props, memo keeps the long paths from being rendered again on each camera move.
 */
const Shapes = memo(function Shapes() {
  const { land, borders } = landShapes[getRegion()];
  return (
    <g stroke={LINE} vectorEffect="non-scaling-stroke">
      <path d={land} fill={LAND} fillRule="evenodd" vectorEffect="non-scaling-stroke" />
      <path d={borders} fill="none" vectorEffect="non-scaling-stroke" />
    </g>
  );
});

const gridLines = (camera: Camera, { width, height }: Frame) => {
  const level = Math.log2(camera.size / 64);
  // The step is the world's size divided by a power of two, so lines stay on fixed places while
  // zooming. For a size of 100,000 the level is about 10.61 and the step 100,000 / 1024 = 97.7
  // pixels. At 128 it falls back to 64, and new lines appear between the old.
  const step = 64 * 2 ** (level % 1);
  // The background repeats, so the remainder within one step is enough to place the lines.
  const offset = (middle: number, side: number) => side / 2 - ((middle * camera.size) % step);
  const line = (direction: string) =>
    `linear-gradient(to ${direction}, rgba(255, 255, 255, 0.9) 2px, transparent 2px)`;
  return {
    backgroundImage: `${line('right')}, ${line('bottom')}`,
    backgroundSize: `${step}px ${step}px`,
    backgroundPosition: `${offset(camera.x, width)}px ${offset(camera.y, height)}px`,
  };
};

/** A plain map that needs no service: coasts and borders, from near a grid that shows movement. */
export const DrawnGround = ({ camera, frame }: { camera: Camera; frame: Frame }) => {
  // Units of the drawing per pixel; the viewBox needs the frame in those units.
  const scale = WORLD_WIDTH / camera.size;
  const [width, height] = [frame.width * scale, frame.height * scale];
  // Logarithmic, so that the fade follows zoom steps: a size of 60,000 lies halfway and gives an
  // opacity of 0.5. From 120,000 on it is 0 and the svg is dropped.
  const near = Math.log(camera.size / FADE.from) / Math.log(FADE.to / FADE.from);
  const opacity = 1 - Math.min(1, Math.max(0, near));
  return (
    <div style={{ position: 'absolute', inset: 0, backgroundColor: LAND }}>
      <div style={{ position: 'absolute', inset: 0, ...gridLines(camera, frame) }} />
      {opacity > 0 && (
        <svg
          width={frame.width}
          height={frame.height}
          viewBox={`${camera.x * WORLD_WIDTH - width / 2} ${camera.y * WORLD_WIDTH - height / 2} ${width} ${height}`}
          style={{ position: 'absolute', backgroundColor: SEA, opacity }}
          aria-hidden
        >
          <Shapes />
        </svg>
      )}
    </div>
  );
};
