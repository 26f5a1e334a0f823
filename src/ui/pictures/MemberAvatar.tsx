import { useViewerPresence } from '@/core/members/ViewerPresence';
import { useMinute } from '@/core/timers';
import type { Maybe } from '@/model/maybe';
import { isShownOnline, type Presence } from '@/model/member/presence';
import { Avatar, type AvatarProps } from './Avatar';

type Member = Presence & {
  profilePhoto?: Maybe<{ thumbnailUrl?: Maybe<string>; blurhash?: Maybe<string> }>;
};

/** Any kind of member record with its photo and online dot. `Avatar`'s own properties outweigh the record. */
export function MemberAvatar({ member, ...props }: Omit<AvatarProps, 'online'> & { member: Maybe<Member> }) {
  const viewer = useViewerPresence();
  const now = useMinute();
  return (
    <Avatar
      imageUrl={member?.profilePhoto?.thumbnailUrl}
      blurhash={member?.profilePhoto?.blurhash}
      defaultAsset="profile.png"
      online={isShownOnline(member, viewer, now)}
      {...props}
    />
  );
}
