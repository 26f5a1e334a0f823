import fallbackPicture from '@assets/myphotos-header.jpg';
import ChatBubbleOvalLeftIcon from 'react-native-heroicons/outline/ChatBubbleOvalLeftIcon';
import { ZoomIn } from 'react-native-reanimated';
import { CHAT_LINK_PREFIX } from '@/core/addresses';
import { useLocale } from '@/core/language/useLocale';
import { useUser } from '@/core/members/useUser';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { ReanimatedButton } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Pending } from '@/ui/feedback/Pending';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { StyledText } from '@/ui/text/StyledText';
import { QR_BUTTON_WIDTH, SharedQrCode } from './SharedQrCode';

type Props = { username: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    UserQRCode: Props;
  }
}

export function UserQRCode({ username }: Props) {
  const { t } = useLocale();
  const { user, loading, error, refetch } = useUser(username, 'cache-first');
  const photo = user?.profilePhoto;
  const awaited = loading || error !== undefined;
  return (
    <HeroScreen
      picture={photo?.url ? { uri: photo.url } : fallbackPicture}
      blurhash={photo?.blurhash}
      title={user?.username || t('QR Code')}
      titleBottom={15}
      backedCross
    >
      <ScrollScreen>
        {user && <ChatCode memberId={user._id} username={username} />}
        {!user &&
          (awaited ? <Pending error={error} onRetry={refetch} /> : <ErrorAlert error="User not found." />)}
      </ScrollScreen>
    </HeroScreen>
  );
}

function ChatCode({ memberId, username }: Props & { memberId: string }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Col alignItems="center" rowGap={16}>
      <StyledText align="center">
        {t('This QR code will open up a chat at Talvoren with the user. Share it to your friends!')}
      </StyledText>
      <SharedQrCode
        link={`${CHAT_LINK_PREFIX}${encodeURIComponent(memberId)}`}
        size={250}
        username={username}
      />
      <ReanimatedButton
        kind="accent"
        entering={ZoomIn}
        width={QR_BUTTON_WIDTH}
        title={t('Share In Message')}
        icon={<ChatBubbleOvalLeftIcon size={20} color={colors.white} />}
        onPress={() => navigate('ShareInChatScreen', { shortCode: `@user:${username}` })}
      />
    </Col>
  );
}
