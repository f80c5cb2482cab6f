/** The page's own style sheet names them, so that the browser loads those that are shown. */
export const appFonts = {};
