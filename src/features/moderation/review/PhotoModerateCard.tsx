import { PhotoRejectReason } from '@/api/enums';
import type { PhotoFragment, ReviewUser } from '@/api/types';
import { originOf, STAND_IN_ORIGIN } from '@/core/addresses';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { showError } from '@/core/toasts';
import { openWebAddress } from '@/device/links/openWebAddress';
import { settings } from '@/device/settings';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon, type Glyph } from '@/ui/icons/CustomIcon';
import { Row } from '@/ui/layout/Row';
import { ApproveButton, RejectButton } from './cardButtons';
import { type CardSize, ReviewCard } from './ReviewCard';

type Props = CardSize & {
  photo: PhotoFragment | null;
  user: ReviewUser;
  handleApprove: (memberId: string, value: boolean, rejectReason?: PhotoRejectReason) => void;
};

const rejectButtons: Record<PhotoRejectReason, { reason: TextKey; glyph: Glyph }> = {
  Inappropriate: { reason: 'Inappropriate', glyph: { iconLib: 'MaterialIcons', iconName: 'thumb-down' } },
  ImageFoundOnInternet: {
    reason: 'Found on the internet',
    glyph: { iconLib: 'FontAwesome', iconName: 'globe' },
  },
  PoorQuality: { reason: 'Poor quality', glyph: { iconLib: 'AntDesign', iconName: 'camera' } },
  NotAPerson: { reason: 'Not a person', glyph: { iconLib: 'MaterialIcons', iconName: 'person-off' } },
  ContainsChildren: { reason: 'Contains children', glyph: { iconLib: 'FontAwesome', iconName: 'child' } },
  ContainsGraphics: { reason: 'Contains graphics', glyph: { iconLib: 'FontAwesome5', iconName: 'image' } },
  GenderMismatch: {
    reason: 'Gender mismatch',
    glyph: { iconLib: 'MaterialCommunityIcons', iconName: 'gender-male-female' },
  },
};

const reasons = Object.values(PhotoRejectReason);
const SEARCH_ORIGIN = originOf(settings.IMAGE_SEARCH_DOMAIN) || STAND_IN_ORIGIN;

export function PhotoModerateCard({ photo, user, handleApprove, ...size }: Props) {
  const profilePhotoUrl = user.profilePhoto?.url;
  const buttonSize = Math.min(40, Math.floor(size.width / reasons.length) - 4);
  return (
    <ReviewCard
      {...size}
      pictureUrl={photo?.url}
      blurhash={photo?.blurhash}
      user={user}
      search={profilePhotoUrl ? <SearchButton photoUrl={profilePhotoUrl} /> : null}
    >
      <ApproveButton onPress={() => handleApprove(user._id, true)} />
      <Row width="100%" wrap="nowrap" colGap={0} justifyContent="space-evenly">
        {reasons.map((reason) => (
          <RejectButton
            key={reason}
            {...rejectButtons[reason]}
            size={buttonSize}
            onPress={() => handleApprove(user._id, false, reason)}
          />
        ))}
      </Row>
    </ReviewCard>
  );
}

function SearchButton({ photoUrl }: { photoUrl: string }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const page = `${SEARCH_ORIGIN}/uploadbyurl?url=${encodeURIComponent(photoUrl)}&client=app`;
  return (
    <Touchable
      aria-label={t('Search for the profile photo')}
      onPress={() => openWebAddress(page).catch(showError)}
    >
      <CustomIcon iconLib="FontAwesome" iconName="globe" size={40} color={colors.purple} />
    </Touchable>
  );
}
