import DocumentTextIcon from 'react-native-heroicons/outline/DocumentTextIcon';
import EyeSlashIcon from 'react-native-heroicons/outline/EyeSlashIcon';
import FilmIcon from 'react-native-heroicons/outline/FilmIcon';
import PhotoIcon from 'react-native-heroicons/outline/PhotoIcon';
import UserGroupIcon from 'react-native-heroicons/outline/UserGroupIcon';
import UserIcon from 'react-native-heroicons/outline/UserIcon';
import type { useOpenMember } from '@/core/members/useOpenMember';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import type { StyledTheme } from '@/core/theme/themes';
import type { Maybe } from '@/model/maybe';
import type { TextKey } from '@/model/translate';

type Press = {
  /** The bubble is the member's own. */
  sent: boolean;
  senderUsername: Maybe<string>;
  openMember: ReturnType<typeof useOpenMember>;
};

type Kind = {
  label: TextKey;
  Icon: typeof UserIcon;
  color?: 'purple' | 'pink';
  open?: (value: string, press: Press) => void;
};

const kinds = {
  '@group:': { label: 'Shared a group', Icon: UserGroupIcon },
  '@video:': {
    label: 'Shared a video',
    Icon: FilmIcon,
    open: (uploadId) => openModal('VideoModal', { uploadId }),
  },
  '@photo:': {
    label: 'Shared a photo',
    Icon: PhotoIcon,
    open: (uploadId) => openModal('ImageViewUploadModal', { uploadId }),
  },
  '@post:': { label: 'Shared a post', Icon: DocumentTextIcon },
  '@user:': {
    label: 'Shared a user',
    Icon: UserIcon,
    open: (username, { openMember }) => openMember({ username }, { allowVotes: true, allowChat: true }),
  },
  '@private_media:': {
    label: 'Shared private media',
    Icon: EyeSlashIcon,
    color: 'purple',
    open: (username) => navigate('PrivateMediaScreen', { username }),
  },
  '@request_private_media:': {
    label: 'Request private media',
    Icon: EyeSlashIcon,
    color: 'pink',
    open(username, { sent, senderUsername }) {
      // Anybody can type a code: one that names somebody else would win access for a stranger.
      if (!sent && username === senderUsername) openModal('ConfirmPrivateMediaAccessModal', { username });
    },
  },
} satisfies Record<string, Kind>;

/** A message's whole text that stands for an item. */
export type ShareCode = `${keyof typeof kinds}${string}`;

const kindOf = (text: string) => Object.entries<Kind>(kinds).find(([prefix]) => text.startsWith(prefix))?.[1];

export const messageIsCustom = (text: string) => kindOf(text) !== undefined;

/** A code's label in English; any other text as it is. */
export const getCustomMessageText = (text: string) => kindOf(text)?.label ?? text;

export function getCustomMessageIcon(text: string, { colors }: StyledTheme, size = 18) {
  const kind = kindOf(text);
  return kind && <kind.Icon size={size} color={colors[kind.color ?? 'blue']} />;
}

export function handleCustomMessagePress(text: string, press: Press) {
  const [, value = ''] = text.split(':');
  kindOf(text)?.open?.(value, press);
}
