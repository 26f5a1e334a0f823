import { InMemoryCache } from '@apollo/client';

/** Every object with an `_id` is kept once, so `me` and the member's own `user` are one record. */
export function createCache() {
  return new InMemoryCache({
    typePolicies: {
      // All pages of the chat list hang under this one object, which has no id.
      Query: { fields: { chats: { merge: true } } },
      // These lists shrink when access is removed: the server's is the whole truth.
      User: { fields: { photos: { merge: false }, videos: { merge: false } } },
      ChatListItem: { keyFields: ['chatId'] },
      profilePhotosForReview: { keyFields: [] },
      publicPhotosForReview: { keyFields: [] },
      publicVideosForReview: { keyFields: [] },
      reelsForReview: { keyFields: [] },
    },
  });
}
