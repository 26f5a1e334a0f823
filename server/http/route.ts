import type { IncomingMessage } from 'node:http';
import type { Stage } from '../stage';

/** One request, as a route sees it. */
export type Call = Stage & {
  request: IncomingMessage;
  /** The address as the caller wrote it: links built from its `origin` work for a phone too. */
  url: URL;
  /** The part of the path that stands for ":name" in the route's pattern. */
  param(name: string): string;
};

export type Reply = {
  status: number;
  headers?: Record<string, string>;
  body?: string | Buffer;
  /** The connection breaks before the body has arrived. */
  lost?: boolean;
  /** In place of a body: the connection stays open for events, until the returned function is called. */
  events?: (send: (event: object) => void) => () => void;
};

export type Route = {
  method: 'GET' | 'POST';
  /** For example "/lang/:code". */
  path: string;
  answer(call: Call): Reply | Promise<Reply>;
};

/** Thrown by a route to answer with an error status and a line of text. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

const replyOf =
  (type: string) =>
  (body: string, status = 200): Reply => ({
    status,
    headers: { 'content-type': `${type}; charset=utf-8`, 'cache-control': 'no-store' },
    body,
  });

export const text = replyOf('text/plain');
export const html = replyOf('text/html');
export const json = (value: unknown, status = 200) =>
  replyOf('application/json')(JSON.stringify(value), status);

export const notFound = () => text('Not found.', 404);

export async function readBody(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks);
}

export const readForm = async (request: IncomingMessage) =>
  new URLSearchParams((await readBody(request)).toString());

/** The request's JSON body, or undefined when it has none. */
export async function readJson(request: IncomingMessage): Promise<unknown> {
  const body = (await readBody(request)).toString();
  try {
    return body ? JSON.parse(body) : undefined;
  } catch {
    throw new HttpError(400, 'The body is not JSON.');
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
