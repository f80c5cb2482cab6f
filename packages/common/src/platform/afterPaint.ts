/** Calls back once the browser has shown what has changed so far; gives what stops it. */
export function afterPaint(callback: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(callback);
  };
  // A page in the background is not painted.
  const frame = document.hidden ? wait() : requestAnimationFrame(wait);
  return () => {
    clearTimeout(timer);
    if (frame) cancelAnimationFrame(frame);
  };
}
