/** A piece of a line; the label is the word FREE on a ground of its own. */
export type MessagePiece = { text: string; isLabel: boolean };
export interface MessageLine {
  pieces: MessagePiece[];
  isSmall: boolean;
}

const withoutTags = (text: string) => text.replace(/<[^>]*>/g, '');

const highlighted = (line: string): MessagePiece[] =>
  line.split('FREE').map((piece) => {
    const text = withoutTags(piece);
    return text ? { text, isLabel: false } : { text: 'FREE', isLabel: true };
  });

const toLine = (line: string): MessageLine => {
  const isSmall = line.includes('small');
  const isPlain = isSmall || !line.includes('highlightText');
  const text = isSmall ? withoutTags(line) : line;
  return { isSmall, pieces: isPlain ? [{ text, isLabel: false }] : highlighted(line) };
};

/** The server's message, in its own markup. It breaks lines with the two characters "\" and "n". */
export const parseStampMessage = (message: string): MessageLine[] =>
  message.split(message.includes('\\n') ? '\\n' : '\n').map(toLine);
