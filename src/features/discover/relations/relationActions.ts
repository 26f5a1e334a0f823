import type { DocumentNode } from '@apollo/client';
import HandThumbDownIcon from 'react-native-heroicons/outline/HandThumbDownIcon';
import HandThumbUpIcon from 'react-native-heroicons/outline/HandThumbUpIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import {
  ACCEPT_FRIEND_REQUEST,
  DENY_FRIEND_REQUEST,
  REMOVE_BLOCK,
  REMOVE_FAVORITE,
  REMOVE_FRIEND,
  REMOVE_FRIEND_REQUEST,
} from '@/api/main/members';
import { REMOVE_PRIVATE_PHOTOS_ACCESS } from '@/api/main/uploads';
import type { TextKey } from '@/model/translate';
import type { IconOption } from '@/ui/dialogs/openOptions';

/** What the options of a listed member offer. */
export type RelationAction = Pick<IconOption, 'text' | 'Icon' | 'color'> & {
  mutation: DocumentNode;
  /** The one that takes the member's id. */
  variable: 'userId' | 'friendId';
  success?: TextKey;
  failure: TextKey;
  logAs: string;
};

const removal = { Icon: TrashIcon, color: 'red' } as const;

const removeFriend: RelationAction = {
  ...removal,
  text: 'Remove Friend',
  mutation: REMOVE_FRIEND,
  variable: 'friendId',
  failure: 'Failed to remove friend.',
  logAs: 'removeFriend error',
};

export const relationActions = {
  unblock: {
    ...removal,
    text: 'Unblock',
    mutation: REMOVE_BLOCK,
    variable: 'userId',
    failure: 'Failed to remove block.',
    logAs: 'removeBlock error',
  },
  removeFavorite: {
    ...removal,
    text: 'Remove Favorite',
    mutation: REMOVE_FAVORITE,
    variable: 'userId',
    failure: 'Failed to remove favorite.',
    logAs: 'removeFavorite error',
  },
  removeAccess: {
    ...removal,
    text: 'Remove Access',
    mutation: REMOVE_PRIVATE_PHOTOS_ACCESS,
    variable: 'userId',
    failure: 'Failed to remove access.',
    logAs: 'removeAccess error',
  },
  removeFriend,
  cancelRequest: { ...removeFriend, text: 'Cancel Request', mutation: REMOVE_FRIEND_REQUEST },
  accept: {
    text: 'Accept',
    Icon: HandThumbUpIcon,
    color: 'green',
    mutation: ACCEPT_FRIEND_REQUEST,
    variable: 'friendId',
    success: 'You have accepted the friend request.',
    failure: 'Failed to accept friend request.',
    logAs: 'acceptFriendRequest error',
  },
  deny: {
    text: 'Deny',
    Icon: HandThumbDownIcon,
    color: 'red',
    mutation: DENY_FRIEND_REQUEST,
    variable: 'friendId',
    failure: 'Failed to deny friend request.',
    logAs: 'denyFriendRequest error',
  },
} satisfies Record<string, RelationAction>;
