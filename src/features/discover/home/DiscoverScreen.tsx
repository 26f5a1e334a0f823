import { useApolloClient } from '@apollo/client/react';
import { CURRENT_APP_VERSION, ME, ME_PUSH } from '@/api/main/me';
import { PAGED_REELS } from '@/api/main/reels';
import { refetchLive } from '@/core/client/refetch';
import { useDailySpinSync } from '@/core/reminders/useDailySpinSync';
import { CardGrid, type CardPair } from '@/features/discover/cards/CardGrid';
import { useVersionCheck } from '@/ui/dialogs/version/useVersionCheck';
import { useHeader } from '@/ui/headers/useHeader';
import { AboveCards } from './AboveCards';
import { HeaderButtons } from './HeaderButtons';

declare module '@/core/navigation/routes' {
  interface Routes {
    Discover: undefined;
  }
}

const pairs: CardPair[] = [
  ['nearby', 'snapflirt'],
  ['explore', 'live'],
  ['popular', 'likes_you'],
  ['meet', 'spotlight'],
  ['invite', 'match'],
  ['jackpot', 'zodiac'],
  ['ai_coaches', 'travels'],
  ['visitors', 'top_picks'],
  ['top_rated', 'voice_recordings'],
  ['chatty_members', 'popular_members'],
  ['search', 'viplounge'],
];

export function DiscoverScreen() {
  const client = useApolloClient();
  useHeader({ right: <HeaderButtons /> });
  useVersionCheck();
  useDailySpinSync('DiscoverScreen ME_SETTINGS');

  async function performRefresh() {
    await refetchLive(client, [ME, PAGED_REELS, ME_PUSH]);
    await refetchLive(client, [CURRENT_APP_VERSION]);
  }

  return <CardGrid pairs={pairs} inset={2} header={<AboveCards />} reload={performRefresh} />;
}
