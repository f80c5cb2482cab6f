/** The name under which a phone knows the font. */
export const fontFamily = (name: string) => name;
