import type { DrawingProps } from './drawingProps';

/** As pictures, drawings would each be a document of its own to the browser, and delay the first page. */
export const Drawing = ({ markup, color = '', width, height }: DrawingProps) => {
  const filled = `<svg style="display:block;width:100%;height:100%" fill="${color}"`;
  return (
    <div
      aria-hidden
      style={{ flexShrink: 0, width, height }}
      dangerouslySetInnerHTML={{ __html: markup.replace('<svg', filled) }}
    />
  );
};
