/*
 * Sets up the shared GiftList for both tabs. Each tab names its query, how to take the gifts out
 * of the answer, and which member belongs to a gift: the giver for received ones, the receiver for
 * sent ones.
 */
import { RECEIVED_GIFTS, SENT_GIFTS } from '@/api/main/credits';
import { ReceivedFace, SentFace } from './giftFaces';
import { GiftList } from './GiftList';

export const ReceivedGifts = () => (
  <GiftList
    query={RECEIVED_GIFTS}
    giftsOf={({ receivedGifts }) => receivedGifts}
    memberOf={({ byUser }) => byUser}
    Face={ReceivedFace}
    direction="From"
    distanceColor="blue"
    noData="No data found for received gifts."
    empty="Sorry, you have not received any gifts yet."
    pullable
  />
);

/**
 * Unlike the received list, this one isn't marked as pullable.
 */
export const SentGifts = () => (
  <GiftList
    query={SENT_GIFTS}
    giftsOf={({ sentGifts }) => sentGifts}
    memberOf={({ toUser }) => toUser}
    Face={SentFace}
    direction="To"
    distanceColor="primary"
    noData="No data found for sent gifts."
    empty="You have not sent any gifts yet."
  />
);
