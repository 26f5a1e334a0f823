import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { MATCHING } from '@/api/main/matching';
import { useAnswer } from '@/core/client/useAnswer';
import { useFilterChange } from '@/core/stores/useFilterChange';
import { BATCH_SIZE, createDeck } from './createDeck';
import { onDropFromDeck } from './dropFromDeck';
import { dropped } from './queue';

const firstBatch = { amount: BATCH_SIZE, skipUserIds: [] };

/** A deck for as long as its screen lives. Whoever refetches `MATCHING` or stamps the filter starts it again. */
export function useDeck() {
  const client = useApolloClient();
  const [deck] = useState(() => createDeck(client));
  const { onAnswer, onAsk, onError } = deck.firstLoad;

  // Past the cache, which would read all these members again whenever one of them changes.
  useAnswer(MATCHING, firstBatch, ({ matching }) => onAnswer(matching), { cached: false, onAsk, onError });
  useFilterChange(deck.refresh);
  useEffect(() => onDropFromDeck((userId) => deck.change((now) => dropped(now, userId))), [deck]);
  return deck;
}
