/*
 * Shows a text box that starts from a sample and a button that passes the edited text to send. The
 * sample is read only on the first render, so later renders keep what was typed. An error thrown
 * by send appears beside the button until a send succeeds.
 */
import { useState } from 'react';

export interface FeedProps {
  name: string;
  sample: unknown;
  send: (text: string) => void;
}

export function Feed({ name, sample, send }: FeedProps) {
  const [text, setText] = useState(
    typeof sample === 'string' ? sample : JSON.stringify(sample, null, 2),
  );
  const [error, setError] = useState('');
  const sendText = () => {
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
