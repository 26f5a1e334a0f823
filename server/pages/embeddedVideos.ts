/*
 * Shows a sample video in a small player page. The video is found by comparing the whole path of
 * the request with each entry's `embed_link`, and a path that fits none is answered as not found.
 */
import { type Call, notFound, type Route } from '../http/route';
import { sampleTiktoks } from '../world/account/tiktok';
import { page } from './page';

function embeddedVideo({ url }: Call) {
  const entry = sampleTiktoks().find(({ embed_link }) => embed_link === url.pathname);
  if (!entry) return notFound();
  const player = `<video src="/media/clips/${entry.id}.mp4" poster="${entry.cover_image_url}"
    preload="none" controls loop style="width: 100%; max-height: 70vh"></video>`;
  return page(url, 'Video', `<p><small>A made-up video of the stand-in server.</small></p>${player}`);
}

export const embeddedVideoRoutes: Route[] = [
  { method: 'GET', path: '/embedded/:name', answer: embeddedVideo },
];
