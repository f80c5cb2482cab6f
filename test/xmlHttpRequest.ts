import { request, type ClientRequest } from 'node:http';
import { text } from 'node:stream/consumers';

let unanswered = 0;

/** What the app's requests use of the class that browsers and phones have, and Node lacks. */
class NodeXMLHttpRequest {
  status = 0;
  statusText = '';
  responseText = '';
  timeout = 0;
  onload = () => {};
  onerror = () => {};
  ontimeout = () => {};
  private running?: ClientRequest;

  open(method: string, url: string) {
    this.running = request(url, { method }).on('error', () => this.onerror());
  }

  setRequestHeader(name: string, value: string) {
    this.running?.setHeader(name, value);
  }

  send(body?: string) {
    unanswered += 1;
    this.running
      ?.on('close', () => (unanswered -= 1))
      .setTimeout(this.timeout, () => {
        this.ontimeout();
        this.abort();
      })
      .on('response', (response) => {
        this.status = response.statusCode ?? 0;
        this.statusText = response.statusMessage ?? '';
        text(response)
          .then((answer) => {
            this.responseText = answer;
            this.onload();
          })
          .catch(() => this.onerror());
      })
      .end(body);
  }

  abort() {
    this.running?.destroy();
  }
}

Object.assign(globalThis, { XMLHttpRequest: NodeXMLHttpRequest });

/** Until every request is answered, and no answer has led to another one, at once or a turn later. */
export const allAnswered = async () => {
  for (let quietTurns = 0; quietTurns < 2; quietTurns = unanswered ? 0 : quietTurns + 1) {
    await new Promise((resolve) => setTimeout(resolve));
  }
};
