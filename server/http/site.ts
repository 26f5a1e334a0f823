import { type IncomingMessage, request as send, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { type Duplex, pipeline } from 'node:stream';
import { fileIn } from './files';
import { notFound, type Reply, text } from './route';

/** The web app, served beside the services so that a browser sees one origin. */
export type Site = {
  /** Gives no reply when it has answered by itself. */
  answer(request: IncomingMessage, response: ServerResponse, path: string): Promise<Reply | undefined>;
  upgrade?(request: IncomingMessage, socket: Duplex, head: Buffer): void;
};

/** `source` is the folder of the exported app, or the address of its development server. */
export function createSite(source: string | undefined): Site {
  if (!source) return { answer: async () => notFound() };
  return source.startsWith('http://') ? proxiedSite(new URL(source)) : exportedSite(source);
}

// Pages are drawn by the app itself, but a missing script must not be answered with one.
const BUILT_FILE = /^\/(_expo|assets)\/|\.(js|css|map|wasm|ico)$/;

// Named after its content. Uncached, every icon font is fetched and read anew each time another one is added.
const LASTING_FILE = /^\/assets\/.*\.[0-9a-f]{32}[.@]/;
const cachingOf = (path: string) => (LASTING_FILE.test(path) ? 'max-age=31536000, immutable' : undefined);

const exportedSite = (folder: string): Site => ({
  async answer(request, _response, path) {
    if (request.method !== 'GET' && request.method !== 'HEAD') return notFound();
    const file = await fileIn(folder, path, request, cachingOf(path));
    if (file || BUILT_FILE.test(path)) return file ?? notFound();
    return (await fileIn(folder, 'index.html', request)) ?? notFound();
  },
});

const proxiedSite = ({ hostname, port }: URL): Site => ({
  answer: (request, response) =>
    new Promise((done) => {
      const { method, url: path, headers } = request;
      const onward = send({ hostname, port, method, path, headers, agent: false }, (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        pipeline(answer, response, () => done(undefined));
      });
      onward.on('error', () =>
        done(response.headersSent ? undefined : text("The app's development server isn't answering.", 502)),
      );
      response.on('close', () => onward.destroy());
      request.pipe(onward);
    }),

  upgrade(request, socket, head) {
    const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}`);
    const onward = connect(Number(port || 80), hostname);
    onward.write([`${request.method} ${request.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
    onward.write(head);
    pipeline(socket, onward, socket, () => onward.destroy());
  },
});
