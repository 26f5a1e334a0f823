import type { ReviewVideo } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Row } from '@/ui/layout/Row';
import { ApproveButton, LARGE_BUTTON, RejectButton } from './cardButtons';
import { type CardSize, ReviewCard } from './ReviewCard';

type Props = CardSize & { video: ReviewVideo; handleApprove: (value: boolean) => void };

export function VideoModerateCard({ video, handleApprove, ...size }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <ReviewCard
      {...size}
      pictureUrl={video.thumbnailUrl}
      blurhash={video.thumbnailBlurhash}
      user={video.user}
      play={
        <Touchable aria-label={t('Play')} onPress={() => openModal('VideoURLModal', { videoUrl: video.url })}>
          <CustomIcon
            iconLib="MaterialIcons"
            iconName="play-circle"
            size={LARGE_BUTTON}
            color={colors.white}
          />
        </Touchable>
      }
    >
      <Row colGap={40}>
        <ApproveButton onPress={() => handleApprove(true)} />
        <RejectButton
          glyph={{ iconLib: 'MaterialIcons', iconName: 'thumb-down' }}
          size={LARGE_BUTTON}
          onPress={() => handleApprove(false)}
        />
      </Row>
    </ReviewCard>
  );
}
