import { createHmac, randomBytes, randomUUID } from 'node:crypto';
import { type Context, Refusal } from '../../graphql/context';
import { MINUTE, SECOND } from '../clock';
import type { World } from '../world';
import type { Upload } from './media';

export const MAX_FILE_SIZE = 128_000_000;
export const PROCESSING_TIME = 2.5 * SECOND;
const TARGET_LIFE = 15 * MINUTE;

export type StoredFile = { type: string; body: Buffer };

/** Leave to post one file. `receive` takes it in, or throws when it is not what it claims to be. */
export type Target = {
  contentType: string;
  size: number;
  expires: Date;
  receive(file: StoredFile): Promise<void>;
  /** Since the first post: until the target expires the file may be posted again, and is kept once. */
  received?: Promise<void>;
};

export type Storage = {
  /** By their form field "key". */
  targets: Map<string, Target>;
  /** By their path on this server. */
  files: Map<string, StoredFile>;
  /** So many of the coming uploads never finish. */
  stalling: number;
};

export const emptyStorage = (): Storage => ({ targets: new Map(), files: new Map(), stalling: 0 });

const secret = randomBytes(32);

/** The fields that a post must repeat, in this order. The last signs the others. */
export function fieldsOf(key: string, { contentType, size, expires }: Target) {
  const policy = Buffer.from(JSON.stringify({ key, contentType, size, expires })).toString('base64');
  const signature = createHmac('sha256', secret).update(policy).digest('hex');
  const fields = { key, 'Content-Type': contentType, policy, signature };
  return Object.entries(fields).map(([key, value]) => ({ key, value }));
}

type Announced = { contentType: string; contentLength: string | number };

/** Gives the `UploadPostInfo` for an announced file of one of these types. */
export function issueTarget(
  { world, origin }: Context,
  { contentType, contentLength }: Announced,
  types: string[],
  receive: Target['receive'],
) {
  const size = Number(contentLength);
  if (!types.includes(contentType)) throw new Refusal('This type of file is not allowed.');
  if (!/^[1-9]\d*$/.test(String(contentLength))) throw new Refusal('The file size is not valid.');
  if (size > MAX_FILE_SIZE) throw new Refusal('The file is too big.');

  const key = randomUUID();
  const target = { contentType, size, expires: world.clock.ahead(TARGET_LIFE), receive };
  world.storage.targets.set(key, target);
  return { postUrl: `${origin}/storage`, fields: fieldsOf(key, target) };
}

/** Gives the file's path, which nobody can guess and which owes nothing to the name it was sent under. */
export function keepFile({ storage }: World, file: StoredFile) {
  const path = `/storage/${randomUUID()}`;
  storage.files.set(path, file);
  return path;
}

export function dropFiles({ storage }: World, { path, thumbnailPath = '' }: Upload) {
  storage.files.delete(path);
  storage.files.delete(thumbnailPath);
}

/** Completes an upload a little later, with what processing has made of it. */
export function finishLater(world: World, upload: Upload, made: Partial<Upload> = {}) {
  if (world.storage.stalling > 0) world.storage.stalling--;
  else world.clock.after(PROCESSING_TIME, () => Object.assign(upload, made, { uploadComplete: true }));
}
