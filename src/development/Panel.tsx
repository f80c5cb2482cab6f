/*
 * Draws a panel with one text box per feed and, below, a searchable list of recorded calls. Text
 * travels from a box through the feed's send function, while the calls come back by polling the
 * recorder into state. Search and order are worked out anew at each render, so the recorded calls
 * themselves stay untouched.
 */
import { type Call, recorder } from '@zor/common/platform/recorder';
import { type CSSProperties, useState } from 'react';

import { useInterval } from '../navigation/useInterval';
import { feeds } from './feeds';

interface FeedProps {
  name: string;
  sample: unknown;
  send: (text: string) => void;
}

function Feed({ name, sample, send }: FeedProps) {
  // A string sample is shown as it is, without the quotes JSON would add; anything else becomes
  // indented JSON that can be edited and parsed again.
  const [text, setText] = useState(
    typeof sample === 'string' ? sample : JSON.stringify(sample, null, 2),
  );
  const [error, setError] = useState('');
  const sendText = () => {
    // Catches what send throws at once, such as a JSON syntax error; the typed text stays for
    // another try.
    try {
      send(text);
      setError('');
    } catch (failure) {
      setError(String(failure));
    }
  };
  return (
    <p>
      <textarea
        aria-label={name}
        rows={Math.min(text.split('\n').length, 8)}
        value={text}
        onChange={(event) => setText(event.target.value)}
        style={{ width: '100%', boxSizing: 'border-box' }}
      />
      <button onClick={sendText}>Send {name}</button> {error}
    </p>
  );
}

/**
 * Values are written as JSON, so the text "2" and the number 2 look different in the list.
 */
const textOf = ({ service, operation, values }: Call) =>
  `${service} · ${operation} ${values.map((value) => JSON.stringify(value)).join(' ')}`;

/** Beside the app: feeds it what outside services report, and lists what they were told. */
export function Panel() {
  const [calls, setCalls] = useState<Call[]>([]);
  const [search, setSearch] = useState('');
  useInterval(() => setCalls(recorder.calls()), 500);
  // The search respects case, and an empty one matches every line. The list is turned newest first
  // below, with keys counted from the end: three lines get 3, 2, 1, so a fourth gets 4 and the
  // others keep theirs.
  const lines = calls.map(textOf).filter((line) => line.includes(search));

  return (
    <details
      open={window.innerWidth > 860}
      // The page frame cuts off whatever lies beside it, except popovers.
      popover="manual"
      ref={(panel) => panel?.showPopover()}
      style={styles.panel}
    >
      <summary>Outside services</summary>
      {Object.entries(feeds).map(([name, feed]) => (
        <Feed key={name} name={name} {...feed} />
      ))}
      <input
        aria-label="Search the calls"
        placeholder="Search the calls"
        value={search}
        onChange={(event) => setSearch(event.target.value)}
      />
      <button onClick={recorder.clear}>Clear</button>
      <ol reversed aria-label="Calls" style={styles.calls}>
        {lines.reverse().map((line, index) => (
          <li key={lines.length - index}>{line}</li>
        ))}
      </ol>
    </details>
  );
}

/**
 * In a window 1230px wide the panel takes (1230 - 430) / 2 = 400px; below 830px the minimum of
 * 200px wins.
 */
const styles: Record<string, CSSProperties> = {
  panel: {
    position: 'fixed',
    inset: '0 0 auto auto',
    boxSizing: 'border-box',
    // What the app leaves free, or half of it over the app.
    width: 'max((100vw - 430px) / 2, 200px)',
    maxHeight: '100%',
    overflow: 'auto',
    padding: 12,
    border: 0,
    font: '13px monospace',
  },
  calls: { overflowWrap: 'anywhere' },
};
