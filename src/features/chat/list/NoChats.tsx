import { useLocale } from '@/core/language/useLocale';
import type { LottieSource } from '@/device/views/LottiePlayer.types';
import { Animation } from '@/ui/animation/Animation';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

const bubbles: LottieSource = () => import('@assets/animations/noChats.json');

export function NoChats() {
  const { t } = useLocale();
  return (
    <Col alignItems="center" rowGap={5}>
      <Animation source={bubbles} autoPlay loop width={150} height={150} />
      <StyledText size={22} weight={900} align="center">
        {t('No chats')}
      </StyledText>
      <StyledText size={20} weight={900} align="center">
        {t('Start a chat with someone!')}
      </StyledText>
    </Col>
  );
}
