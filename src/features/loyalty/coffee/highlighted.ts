import { type MessagePiece, withoutTags } from './messagePieces';

/** Phones mark the word FREE alone, wherever it stands in a highlighted line. */
export const highlighted = (line: string): MessagePiece[] =>
  withoutTags(line)
    .split(/(FREE)/)
    .filter(Boolean)
    .map((text) => ({ text, isLabel: text === 'FREE' }));
