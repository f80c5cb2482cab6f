/** A piece of a line; a label stands on a ground of its own. */
export type MessagePiece = { text: string; isLabel: boolean };

export const withoutTags = (text: string) => text.replace(/<[^>]*>/g, '');
