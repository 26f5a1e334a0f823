import { useQuery } from '@apollo/client/react';
import { RECENT_CONTACTS } from '@/api/main/chats';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import type { ShareCode } from '@/features/chat/shareCodes/shareCodes';
import { HeaderTextButton } from '@/ui/headers/HeaderTextButton';
import { useHeader } from '@/ui/headers/useHeader';
import { List } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import { ContactRow } from './ContactRow';
import { ShareHeader } from './ShareHeader';
import { useSharing } from './useSharing';

type Props = { shortCode: ShareCode };

declare module '@/core/navigation/routes' {
  interface Routes {
    ShareInChatScreen: Props;
  }
}

export function ShareInChatScreen({ shortCode }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error: meError, refetchMe } = useMeQuery();
  const { data, error, refetch } = useQuery(RECENT_CONTACTS, { variables: { page: 1, limit: 20 } });
  const { chosenIds, toggle, share, sharing } = useSharing(shortCode);

  const chats = me && data?.chats.items.nodes;
  const failure = chats ? undefined : (error ?? meError);
  const loading = !chats && !failure;

  useHeader({
    right: (
      <HeaderTextButton
        title={t('Share')}
        disabled={chosenIds.length === 0}
        loading={loading || sharing}
        onPress={share}
      />
    ),
  });

  return (
    <List
      items={chats ?? []}
      keyOf={({ chatId }) => chatId}
      renderItem={({ chatId, members }) => (
        <ContactRow
          member={members?.find((one) => one?._id !== me?._id)}
          chosen={chosenIds.includes(chatId)}
          disabled={sharing}
          onPress={() => toggle(chatId)}
        />
      )}
      header={<ShareHeader shortCode={shortCode} />}
      loading={loading}
      error={failure}
      retry={() => Promise.allSettled([refetch(), !me && refetchMe()])}
      empty={
        <StyledText weight={600} color={colors.gray} align="center">
          {t('No recent chats found')}
        </StyledText>
      }
      padding={10}
      gap={15}
      endSpace={100}
    />
  );
}
