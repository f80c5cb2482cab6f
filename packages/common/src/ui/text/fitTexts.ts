/** Letters may stand out of a tight line; less than this is no further line. */
const OVERHANG = 8;

/** Browsers round the widths of boxes, but cut a text that is too wide by a fraction. */
const fractionalScale = (element: HTMLElement) => {
  const letters = document.createRange();
  letters.selectNodeContents(element);
  const room = element.getBoundingClientRect().width;
  const { width } = letters.getBoundingClientRect();
  return width > room + 0.05 ? room / width : 1;
};

/** How much smaller the letters must become: 1 where the text fits already. */
const fittingScale = (element: HTMLElement) => {
  const { scrollWidth, clientWidth, scrollHeight, clientHeight } = element;
  return scrollWidth <= clientWidth && scrollHeight <= clientHeight + OVERHANG
    ? fractionalScale(element)
    : // Smaller letters also break into fewer lines, so a little less helps already.
      Math.min(clientWidth / scrollWidth, (clientHeight / scrollHeight) ** 0.25);
};

interface FittedElement {
  element: HTMLElement;
  /** Of the letters: the largest at first. */
  size: number;
  smallest: number;
}

let drawn: FittedElement[] = [];
const shrunk = new WeakSet<HTMLElement>();

const setSize = ({ element, size }: FittedElement) => {
  element.style.fontSize = `${size}px`;
};

/** All are measured before any size is set: after a change, measuring has the whole page laid out. */
const shrinkOnce = (texts: FittedElement[]) => {
  const smaller = texts.flatMap(({ element, size, smallest }) => {
    const scale = size > smallest ? fittingScale(element) : 1;
    if (scale === 1) return [];
    const next = Math.max(smallest, Math.min(size - 1, Math.floor(size * scale)));
    return { element, size: next, smallest };
  });
  smaller.forEach(setSize);
  return smaller;
};

const fitDrawn = () => {
  let texts = drawn;
  drawn = [];
  texts.filter(({ element }) => shrunk.delete(element)).forEach(setSize);
  while (texts.length > 0) {
    texts = shrinkOnce(texts);
    texts.forEach(({ element }) => shrunk.add(element));
  }
};

/** Makes the letters smaller until the text fits, together with all others of the same drawing. */
export const fitText = (text: FittedElement) => {
  // Runs before the browser paints.
  if (drawn.length === 0) queueMicrotask(fitDrawn);
  drawn.push(text);
};
