import type { Card } from './card';
import { featureCards } from './featureCards';
import { listCards } from './listCards';

export type DiscoverCardType = keyof typeof featureCards | keyof typeof listCards;

export const catalogue: Record<DiscoverCardType, Card> = { ...featureCards, ...listCards };

export const getZodiacForCardType = (kind: DiscoverCardType) => catalogue[kind].zodiac ?? 'UNDISCLOSED';
