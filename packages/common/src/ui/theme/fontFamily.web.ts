/** Until the font is there, browsers draw one like it. */
export const fontFamily = (name: string) => `${name}, sans-serif`;
