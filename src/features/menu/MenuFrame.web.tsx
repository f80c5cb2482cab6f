const frame = document.getElementById('menu-frame')!;
const html = { __html: frame.innerHTML };

/** Until the menu is there, as `index.html` has drawn it before the app. */
export const MenuFrame = () => (
  <div className="menu-frame" role="status" aria-label="Loading" dangerouslySetInnerHTML={html} />
);
