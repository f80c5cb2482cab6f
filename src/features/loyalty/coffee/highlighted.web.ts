import { type MessagePiece, withoutTags } from './messagePieces';

/** Browsers mark all that is highlighted. */
export const highlighted = (line: string): MessagePiece[] =>
  line
    .split(/<highlightText>(.*?)<\/highlightText>/)
    .map((text, index) => ({ text: withoutTags(text), isLabel: index % 2 === 1 }))
    .filter(({ text }) => text);
