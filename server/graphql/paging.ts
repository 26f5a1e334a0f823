import type { PagingArgs } from '../generated/schema';
import { Refusal } from './context';

/** One page of a list, as every paged answer gives it. A page past the end is empty. */
export function pageOf<Item>(items: readonly Item[], { type, pageArgs: { page, limit } }: PagingArgs) {
  if (type !== 'page') throw new Refusal('The paging type must be "page".');
  if (page < 1 || limit < 1) throw new Refusal('The page and its limit must be 1 or more.');
  const offset = (page - 1) * limit;
  const totalPages = Math.max(1, Math.ceil(items.length / limit));
  return {
    nodes: items.slice(offset, offset + limit),
    paging: {
      total: items.length,
      limit,
      page,
      totalPages,
      offset,
      pagingCounter: offset + 1,
      hasPrevPage: page > 1,
      hasNextPage: page < totalPages,
      prevPage: page > 1 ? page - 1 : null,
      nextPage: page < totalPages ? page + 1 : null,
    },
  };
}
