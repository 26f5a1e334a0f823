import { useApolloClient } from '@apollo/client/react';
import type { Me, PhotoFragment } from '@/api/types';
import { openModal } from '@/core/navigation/dialogs';
import type { Maybe } from '@/model/maybe';
import { currentMe } from './useMe';

type FirstPhoto = Pick<PhotoFragment, 'url'> & Partial<Pick<PhotoFragment, 'thumbnailUrl' | 'blurhash'>>;

/** Only `false` hides the card's vote buttons, or its chat button. */
type Allowed = { allowVotes?: boolean; allowChat?: boolean };

export type UserModalParams = Allowed & {
  username: string;
  /** Shown at once, while the member is still being loaded. */
  photo: FirstPhoto | null;
  meId: string;
  meUsername: string;
  meLanguage: string;
  meDeactivated: boolean;
  meShowOnlineStatus: boolean;
};

/** Any member record will do, and so will `{ username }`. */
type Member = { username?: string | null; profilePhoto?: FirstPhoto | null };

export const userModalParams = (
  me: Maybe<Me>,
  member: Maybe<Member>,
  allowed?: Allowed,
): UserModalParams => ({
  ...allowed,
  username: member?.username ?? '',
  photo: member?.profilePhoto ?? null,
  meId: me?._id ?? '',
  meUsername: me?.username ?? '',
  meLanguage: me?.language ?? 'en',
  meDeactivated: me?.deactivated ?? false,
  meShowOnlineStatus: me?.showOnlineStatus ?? true,
});

/** Gives `openMember(member, allowed?)`, which opens that member's card. */
export function useOpenMember() {
  const client = useApolloClient();

  return (member: Maybe<Member>, allowed?: Allowed) => {
    openModal('UserModal', userModalParams(currentMe(client), member, allowed));
  };
}
