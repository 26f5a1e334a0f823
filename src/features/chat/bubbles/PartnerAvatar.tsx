import type { ChatMember } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { Avatar, type AvatarProps } from '@/ui/pictures/Avatar';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';

type Props = { user: ChatMember | undefined; size: number };

/** The other member's picture alone: it has no online dot and can't be pressed. */
export function PartnerPicture({ user, ...props }: Props & Pick<AvatarProps, 'borderWidth' | 'label'>) {
  const { colors } = useTheme();
  return (
    <Avatar
      imageUrl={user?.profilePhoto?.thumbnailUrl}
      blurhash={user?.profilePhoto?.blurhash}
      defaultAsset="profile.png"
      borderGradient={colors.gradientPrimary}
      {...props}
    />
  );
}

/** Opens the other member's card, which has no chat button here. */
export function PartnerAvatar({ user, size }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const openMember = useOpenMember();
  return (
    <Touchable
      aria-label={t('View profile')}
      hitSlop={8}
      onPress={() => openMember(user, { allowChat: false })}
    >
      <MemberAvatar member={user} size={size} borderGradient={colors.gradientPrimary} />
    </Touchable>
  );
}
