import { useMe } from '@/core/members/useMe';
import type { DateLike } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { showOnlineBadge } from '@/model/presence';
import { Avatar, type AvatarProps } from './Avatar';

type Member = {
  profilePhoto?: Maybe<{ thumbnailUrl?: Maybe<string>; blurhash?: Maybe<string> }>;
  lastActive?: Maybe<DateLike>;
  showOnlineStatus?: Maybe<boolean>;
};

/** Any kind of member record with its photo and online dot. `Avatar`'s own properties outweigh the record. */
export function MemberAvatar({ member, ...props }: Omit<AvatarProps, 'online'> & { member: Maybe<Member> }) {
  const viewer = useMe('cache-only');
  // A record that was fetched without the setting may be that of a member who hides the state.
  const shows = member?.showOnlineStatus !== undefined && (member.showOnlineStatus ?? true);
  return (
    <Avatar
      imageUrl={member?.profilePhoto?.thumbnailUrl}
      blurhash={member?.profilePhoto?.blurhash}
      defaultAsset="profile.png"
      online={showOnlineBadge(member?.lastActive, shows, viewer?.showOnlineStatus ?? true)}
      {...props}
    />
  );
}
