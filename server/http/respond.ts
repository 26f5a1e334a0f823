import type { IncomingMessage, ServerResponse } from 'node:http';
import { routes } from '../routes';
import type { Stage } from '../stage';
import { HttpError, type Reply, text } from './route';
import type { Site } from './site';

const patterns = routes.map((route) => ({
  route,
  pattern: new RegExp(`^${route.path.replace(/:(\w+)/g, '(?<$1>[^/]+)')}/?$`),
}));

/** Answers one request: by the first route that fits it, else by the site. */
export async function respond(request: IncomingMessage, response: ServerResponse, stage: Stage, site: Site) {
  response.setHeader('access-control-allow-origin', '*');
  const reply = await replyTo(request, response, stage, site).catch(replyToFailure);
  if (!reply) return;

  const { status, headers, body = '', lost, events } = reply;
  if (events) {
    response.writeHead(status, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    const stop = events((event) => response.write(`data: ${JSON.stringify(event)}\n\n`));
    response.on('close', stop);
    return response.flushHeaders();
  }
  response.writeHead(status, { ...headers, 'content-length': Buffer.byteLength(body) });
  // A browser silently asks again when not one byte came back, so a lost answer breaks off midway.
  if (lost) response.write(body.slice(0, 1), () => response.destroy());
  else response.end(body);
}

async function replyTo(request: IncomingMessage, response: ServerResponse, stage: Stage, site: Site) {
  if (request.method === 'OPTIONS') return allowAnything(request);

  const url = new URL(`http://${request.headers.host}${request.url}`);
  const method = request.method === 'HEAD' ? 'GET' : request.method;
  for (const { route, pattern } of patterns) {
    const match = route.method === method && pattern.exec(url.pathname);
    if (!match) continue;
    stage.world.clock.catchUp();
    const param = (name: string) => decodeURIComponent(match.groups?.[name] ?? '');
    return route.answer({ ...stage, request, url, param });
  }
  return site.answer(request, response, decodeURIComponent(url.pathname));
}

const allowAnything = ({ headers }: IncomingMessage): Reply => ({
  status: 204,
  headers: {
    'access-control-allow-methods': 'GET, POST',
    'access-control-allow-headers': headers['access-control-request-headers'] ?? '*',
    'access-control-max-age': '3600',
  },
});

function replyToFailure(error: unknown) {
  if (error instanceof HttpError) return text(error.message, error.status);
  if (error instanceof URIError) return text('The address is malformed.', 400);
  const callerLeft = error instanceof Error && 'code' in error && error.code === 'ECONNRESET';
  if (callerLeft) return undefined;
  console.error('[stand-in]', error);
  return text('The stand-in server failed.', 500);
}
