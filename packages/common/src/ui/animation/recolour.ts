/*
 * Makes a one-colour copy of an animation: the colour string is parsed once into channel numbers,
 * and a recursive walk writes them into the matching shapes of the chosen layers.
 */
import type { AnimationData } from './animationData';

/**
 * Channels run from 0 to 1, so '#ff0000' gives [1, 0, 0, 1]. Alpha is always 1, and a string
 * without digits, such as 'red', comes out black.
 */
const parse = (color: string) => {
  const [, hex] = /^#([\da-f]{6})$/i.exec(color) ?? [];
  const parts = hex
    ? [0, 2, 4].map((at) => parseInt(hex.slice(at, at + 2), 16))
    : (color.match(/[\d.]+/g) ?? ['0', '0', '0']).slice(0, 3).map(Number);
  return [...parts.map((part) => part / 255), 1];
};

const paint = (part: unknown, value: number[]): void => {
  if (Array.isArray(part)) return part.forEach((inner) => paint(inner, value));
  if (!part || typeof part !== 'object') return;
  const shape = part as { ty?: unknown; c?: unknown };
  if (shape.ty === 'fl' || shape.ty === 'st') shape.c = { a: 0, k: value };
  else Object.values(part).forEach((inner) => paint(inner, value));
};

/** A copy, since the web player writes into its data, with fills and strokes in one colour. */
export const copyInColour = (source: AnimationData, color?: string, layerName = '*') => {
  const copy = structuredClone(source);
  if (!color) return copy;
  const value = parse(color);
  copy.layers
    .filter(({ nm }) => layerName === '*' || nm === layerName)
    .forEach((layer) => paint(layer, value));
  return copy;
};
