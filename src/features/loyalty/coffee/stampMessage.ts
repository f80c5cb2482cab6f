import { highlighted } from './highlighted';
import { type MessagePiece, withoutTags } from './messagePieces';

export interface MessageLine {
  pieces: MessagePiece[];
  isSmall: boolean;
}

const toLine = (line: string): MessageLine => {
  const isSmall = line.includes('small');
  const isPlain = isSmall || !line.includes('highlightText');
  const text = isSmall ? withoutTags(line) : line;
  return { isSmall, pieces: isPlain ? [{ text, isLabel: false }] : highlighted(line) };
};

/** The server's message, in its own markup. It breaks lines with the two characters "\" and "n". */
export const parseStampMessage = (message = ''): MessageLine[] =>
  message.split(message.includes('\\n') ? '\\n' : '\n').map(toLine);
