import { operatingSystem } from '@zor/common/platform/operatingSystem';

/** A piece of a line; a label stands on a ground of its own. */
interface MessagePiece {
  text: string;
  isLabel: boolean;
}

interface MessageLine {
  pieces: MessagePiece[];
  isSmall: boolean;
}

const withoutTags = (text: string) => text.replace(/<[^>]*>/g, '');

/** Browsers mark all that is highlighted, phones the word FREE alone. */
const highlighted = (line: string): MessagePiece[] =>
  (operatingSystem.name === 'web'
    ? line.split(/<highlightText>(.*?)<\/highlightText>/)
    : withoutTags(line).split(/(FREE)/)
  )
    .map((text, index) => ({ text: withoutTags(text), isLabel: index % 2 === 1 }))
    .filter(({ text }) => text);

const toLine = (line: string): MessageLine => {
  const isSmall = /<\/?small>/.test(line);
  const isPlain = isSmall || !line.includes('highlightText');
  const text = isSmall ? withoutTags(line) : line;
  return { isSmall, pieces: isPlain ? [{ text, isLabel: false }] : highlighted(line) };
};

/** The server's message, in its own markup. It breaks lines with the two characters "\" and "n". */
export const parseStampMessage = (message = ''): MessageLine[] =>
  message.split(message.includes('\\n') ? '\\n' : '\n').map(toLine);
