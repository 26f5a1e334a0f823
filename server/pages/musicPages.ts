/*
 * Shows the name and cover of a sample artist or track. Both lists are searched as one, artists
 * first, for an `external_url` equal to the request's path; no match means not found.
 */
import { type Call, notFound, type Route } from '../http/route';
import { sampleMusic } from '../world/account/music';
import { page } from './page';

function musicPage({ url }: Call) {
  const { top_artists, top_tracks } = sampleMusic();
  const entry = [...top_artists, ...top_tracks].find(({ external_url }) => external_url === url.pathname);
  if (!entry) return notFound();
  const cover = `<img src="${entry.image}" alt="" width="240" height="240" style="object-fit: cover">`;
  return page(url, entry.name, `<p><small>Made-up music of the stand-in server.</small></p>${cover}`);
}

export const musicPageRoutes: Route[] = [{ method: 'GET', path: '/music/:name', answer: musicPage }];
