export type DrawingProps = {
  /** SVG without a fill of its own. */
  markup: string;
  width: number;
  height: number;
  color?: string;
};
