import type { IncomingMessage } from 'node:http';
import { bytes } from '../http/files';
import { type Call, HttpError, notFound, readBody, type Reply, type Route, text } from '../http/route';
import { fieldsOf, MAX_FILE_SIZE } from '../world/media/storage';

/** The name under which the controls' faults reach the posts. */
export const STORAGE = 'storage';

const ROOM_FOR_FIELDS = 100_000;

type Part = [name: string, value: string | File];

async function readForm(request: IncomingMessage) {
  if (Number(request.headers['content-length']) > MAX_FILE_SIZE + ROOM_FOR_FIELDS) {
    throw new HttpError(413, 'The file is too big.');
  }
  const headers = { 'content-type': request.headers['content-type'] ?? '' };
  const form = await new Response(await readBody(request), { headers }).formData().catch(() => {
    throw new HttpError(400, 'The body is not a form.');
  });
  // Screen tests see this file beside React Native's types, whose `FormData` cannot be read.
  return [...(form as unknown as Iterable<Part>)];
}

async function store({ world }: Call, parts: Part[]) {
  const key = String(parts.find(([name]) => name === 'key')?.[1]);
  const target = world.storage.targets.get(key);
  if (!target) throw new HttpError(403, 'This upload target is unknown.');
  if (world.clock.isPast(target.expires)) throw new HttpError(403, 'This upload target has expired.');

  const [name, file] = parts.pop() ?? [];
  if (name !== 'file' || !file || typeof file === 'string') {
    throw new HttpError(400, 'The file must be the last part of the form.');
  }
  const signed = fieldsOf(key, target).map(({ key, value }) => [key, value]);
  if (JSON.stringify(parts) !== JSON.stringify(signed)) {
    throw new HttpError(403, 'The fields are not those that were signed, in their order.');
  }
  if (file.size !== target.size) throw new HttpError(400, 'The file is not of the announced size.');
  if (file.type !== target.contentType) throw new HttpError(400, 'The file is not of the announced type.');

  target.received ??= file
    .arrayBuffer()
    .then((content) => target.receive({ type: file.type, body: Buffer.from(content) }));
  await target.received;
}

async function post(call: Call): Promise<Reply> {
  const parts = await readForm(call.request);
  const mishap = call.traffic.mishapFor(STORAGE);
  if (mishap?.kind === 'error') return text(mishap.message, 400);
  if (mishap?.kind === 'status') return text(mishap.text ?? '', mishap.status);

  // A refusal can be late too.
  await store(call, parts).finally(() => mishap?.kind === 'lag' && call.traffic.hold(mishap));
  return mishap?.kind === 'lose' ? { ...text('Stored.'), lost: true } : { status: 204 };
}

function get({ world, request, url }: Call) {
  const file = world.storage.files.get(url.pathname);
  return file ? bytes(request, file.body, file.type, 'private, max-age=86400') : notFound();
}

export const storageRoutes: Route[] = [
  { method: 'POST', path: '/storage', answer: post },
  { method: 'GET', path: '/storage/:name', answer: get },
];
