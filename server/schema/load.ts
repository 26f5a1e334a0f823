import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Service } from '../../src/api/services';

const mainAreas = readdirSync(join(__dirname, 'main')).map((file) => join('main', file));

const files: Record<Service, string[]> = {
  api: ['dates.graphql', 'vocabulary.graphql', 'photo.graphql', 'translation.graphql', ...mainAreas],
  'api-ai': ['vocabulary.graphql', 'ai.graphql'],
  'api-auth': ['dates.graphql', 'auth.graphql'],
  'api-media': ['translation.graphql', 'media.graphql'],
  'api-store': ['vocabulary.graphql', 'store.graphql'],
  'api-moderator': ['vocabulary.graphql', 'photo.graphql', 'moderator.graphql'],
};

/** The whole schema of one service as text. */
export function typeDefsOf(service: Service): string {
  return files[service].map((file) => readFileSync(join(__dirname, file), 'utf8')).join('\n');
}
