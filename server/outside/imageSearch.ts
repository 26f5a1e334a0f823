/*
 * Answers a search for copies of a picture with a page that shows the picture and reports none.
 */
import { type Call, HttpError, type Route } from '../http/route';
import { escapeHtml, page } from '../pages/page';

function searchPage({ url }: Call) {
  const picture = url.searchParams.get('url') ?? '';
  // A missing address ends here too, as an empty text doesn't match.
  if (!/^https?:\/\//i.test(picture)) throw new HttpError(400, 'There is no picture to look for.');
  return page(
    url,
    'No other copies found',
    `<p><small>The stand-in server plays the image search, and never finds anything.</small></p>
<img src="${escapeHtml(picture)}" alt="The picture that was looked for" width="240">`,
  );
}

export const imageSearchRoutes: Route[] = [{ method: 'GET', path: '/uploadbyurl', answer: searchPage }];
