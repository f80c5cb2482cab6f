import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpeg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.ico': 'image/x-icon',
};
const zipped = new Set(['.html', '.js', '.css', '.json', '.svg', '.ttf']);

/** Serves an exported web build as a web host would: files, else the page itself. */
export async function serveStatic(folder: string, port = 0) {
  const cache = new Map<string, Buffer>();
  const read = async (path: string) => {
    const held = cache.get(path);
    if (held) return held;
    const file = await readFile(path);
    const body = zipped.has(extname(path)) ? gzipSync(file) : file;
    cache.set(path, body);
    return body;
  };
  const server = createServer(async (request, response) => {
    let asked: string;
    try {
      const { pathname } = new URL(request.url ?? '/', 'http://localhost');
      asked = join(folder, normalize(decodeURIComponent(pathname)));
    } catch {
      response.writeHead(400).end();
      return;
    }
    const path = extname(asked) ? asked : join(folder, 'index.html');
    try {
      const body = await read(path);
      const ending = extname(path);
      response.writeHead(200, {
        'Content-Type': types[ending] ?? 'application/octet-stream',
        ...(zipped.has(ending) && { 'Content-Encoding': 'gzip' }),
        'Cache-Control': ending === '.html' ? 'no-cache' : 'max-age=3600',
      });
      response.end(body);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((resolve) => server.listen(port, '127.0.0.1', resolve));
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => new Promise((resolve) => server.close(resolve)),
  };
}
