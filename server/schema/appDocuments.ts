import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Kind, type DocumentNode } from 'graphql';

const folder = join(__dirname, '../../src/api');
const withoutDocuments = /^(generated|enums|types|cache)\b|\.test\.ts$/;

function isDocument(value: unknown): value is DocumentNode {
  return typeof value === 'object' && value !== null && 'kind' in value && value.kind === Kind.DOCUMENT;
}

/** Every operation and fragment that the app's modules export, with its constant and its file. */
export function appDocuments() {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !withoutDocuments.test(file))
    .flatMap((file) =>
      Object.entries(require(join(folder, file))).flatMap(([constant, document]) =>
        isDocument(document) ? [{ constant, file, document }] : [],
      ),
    );
}
