import { join } from 'node:path';
import { fileIn } from './http/files';
import { json, type Route } from './http/route';

/** One file a language, from English text to its translation. Without a file the app stays English. */
const folder = join(__dirname, 'lang');

export const translationRoutes: Route[] = [
  {
    method: 'GET',
    path: '/lang/:code',
    answer: async ({ request, param }) =>
      (await fileIn(folder, `${param('code')}.json`, request)) ?? json({}),
  },
];
