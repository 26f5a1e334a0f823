import { useApolloClient } from '@apollo/client/react';
import type { ReactNode } from 'react';
import ArrowPathIcon from 'react-native-heroicons/outline/ArrowPathIcon';
import EllipsisHorizontalIcon from 'react-native-heroicons/outline/EllipsisHorizontalIcon';
import MinusCircleIcon from 'react-native-heroicons/outline/MinusCircleIcon';
import PlusCircleIcon from 'react-native-heroicons/outline/PlusCircleIcon';
import { CONNECT_GOOGLE, ME, ME_INTEGRATIONS, REFRESH_SPOTIFY } from '@/api/main/me';
import type { Integrations } from '@/api/types';
import { askGoogle } from '@/core/askGoogle';
import { runAction, useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { openArea } from '@/core/navigation/areas';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { TextKey } from '@/model/translate';
import { openOptions } from '@/ui/dialogs/openOptions';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { GoogleIcon, SpotifyIcon, TiktokIcon } from '@/ui/icons/serviceIcons';
import { Col } from '@/ui/layout/Col';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';
import { StyledText } from '@/ui/text/StyledText';
import { showFailure, useDisconnect } from './useDisconnect';

const LOGO_SIZE = 32;
const ACTION_SIZE = 28;

type Props<Service extends keyof Integrations> = { account: Integrations[Service] | undefined };

export function GoogleItem({ account }: Props<'google'>) {
  const client = useApolloClient();
  const [attempt, busy] = useOneAtATime();
  const handleDisconnect = useDisconnect('google');

  const handleConnect = () =>
    attempt(async () => {
      const token = await askGoogle('Google login failed');
      if (!token) return;
      await runAction(
        client,
        CONNECT_GOOGLE,
        { token },
        { success: 'Google connected!', refetch: [ME_INTEGRATIONS], awaitRefetch: true },
      );
    });

  return account ? (
    <Linked Logo={GoogleIcon} title="Google connected" subtitle={account.email} onPress={handleDisconnect} />
  ) : (
    <Unlinked
      Logo={GoogleIcon}
      title="Connect Google"
      hint="Connect your Google account to enable Google login."
      busy={busy}
      onPress={handleConnect}
    />
  );
}

function useSpotifyOptions() {
  const handleDisconnect = useDisconnect('spotify');
  const [refresh] = useAction(REFRESH_SPOTIFY, {
    success: 'Spotify refreshed.',
    refetch: [ME_INTEGRATIONS, ME],
    logAs: 'Refresh Spotify error',
    onError: showFailure,
  });

  return () =>
    openOptions('Options', [
      { text: 'View Spotify data', Icon: SpotifyIcon, onPress: () => openArea('menu', 'SpotifyScreen') },
      { text: 'Refresh Spotify data', Icon: ArrowPathIcon, color: 'blue', onPress: () => refresh({}) },
      {
        text: 'Disconnect Spotify',
        Icon: MinusCircleIcon,
        color: 'red',
        onPress: handleDisconnect,
        opensDialog: true,
      },
    ]);
}

export function SpotifyItem({ account }: Props<'spotify'>) {
  const { colors } = useTheme();
  const showOptions = useSpotifyOptions();
  return account ? (
    <Linked
      Logo={SpotifyIcon}
      title="Spotify connected"
      subtitle={account.display_name}
      actionIcon={<ReadableIcon Icon={EllipsisHorizontalIcon} size={ACTION_SIZE} color={colors.gray} />}
      onPress={showOptions}
    />
  ) : (
    <Unlinked
      Logo={SpotifyIcon}
      title="Connect Spotify"
      hint="Connect your Spotify account to show your playlists and what music you are listening to."
      onPress={() => openModal('SpotifyAuthModal')}
    />
  );
}

export function TiktokItem({ account }: Props<'tiktok'>) {
  const handleDisconnect = useDisconnect('tiktok');
  return account ? (
    <Linked Logo={TiktokIcon} title="TikTok connected" onPress={handleDisconnect} />
  ) : (
    <Unlinked
      Logo={TiktokIcon}
      title="Connect TikTok"
      hint="Connect your TikTok account to show your videos."
      onPress={() => openModal('TiktokAuthModal')}
    />
  );
}

type CardProps = { Logo: typeof GoogleIcon; title: TextKey; onPress: () => void };

function Linked({
  Logo,
  title,
  actionIcon,
  ...card
}: CardProps & { subtitle?: string | null; actionIcon?: ReactNode }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <PaperTouchItem
      {...card}
      title={t(title)}
      titleWidth="auto"
      icon={<Logo size={LOGO_SIZE} />}
      actionIcon={actionIcon ?? <ReadableIcon Icon={MinusCircleIcon} size={ACTION_SIZE} color={colors.red} />}
    />
  );
}

function Unlinked({ Logo, title, hint, busy, onPress }: CardProps & { hint: TextKey; busy?: boolean }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Col padding={0} rowGap={6}>
      <PaperTouchItem
        title={t(title)}
        titleWidth="auto"
        icon={<Logo size={LOGO_SIZE} />}
        actionIcon={
          busy ? (
            <Spinner size="small" />
          ) : (
            <ReadableIcon Icon={PlusCircleIcon} size={ACTION_SIZE} color={colors.blue} />
          )
        }
        onPress={onPress}
      />
      <StyledText size={14} color={colors.gray} style={{ paddingHorizontal: 10 }}>
        {t(hint)}
      </StyledText>
    </Col>
  );
}
