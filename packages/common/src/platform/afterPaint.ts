/** Calls back once the browser has shown what has changed so far; gives what stops it. */
export function afterPaint(callback: () => void) {
  let frame = 0;
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(callback);
  };
  // A page in the background is not painted.
  if (document.hidden) wait();
  else frame = requestAnimationFrame(wait);
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
