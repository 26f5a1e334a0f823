import type { DocumentNode, TypedDocumentNode } from '@apollo/client';
import { DISCONNECT_GOOGLE, DISCONNECT_SPOTIFY, DISCONNECT_TIKTOK, ME, ME_INTEGRATIONS } from '@/api/main/me';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { showToast } from '@/core/toasts';
import type { TextKey } from '@/model/translate';

type Disconnection = {
  mutation: TypedDocumentNode<unknown, Record<string, never>>;
  title: TextKey;
  question: TextKey;
  success: TextKey;
  logAs: string;
  refetch: DocumentNode[];
};

const disconnections = {
  google: {
    mutation: DISCONNECT_GOOGLE,
    title: 'Disconnect Google',
    question: 'Are you sure you want to disconnect your Google account?',
    success: 'Google disconnected.',
    logAs: 'Disconnect google error',
    refetch: [ME_INTEGRATIONS],
  },
  spotify: {
    mutation: DISCONNECT_SPOTIFY,
    title: 'Disconnect Spotify',
    question: 'Are you sure you want to disconnect your Spotify account?',
    success: 'Spotify disconnected.',
    logAs: 'Disconnect Spotify error',
    refetch: [ME_INTEGRATIONS, ME],
  },
  tiktok: {
    mutation: DISCONNECT_TIKTOK,
    title: 'Disconnect TikTok',
    question: 'Are you sure you want to disconnect your TikTok account?',
    success: 'TikTok disconnected.',
    logAs: 'Disconnect tiktok error',
    refetch: [ME_INTEGRATIONS, ME],
  },
} satisfies Record<string, Disconnection>;

export const showFailure = () => showToast('Something went wrong...', 'error');

/** Gives the press that asks the member, and then unlinks the service. */
export function useDisconnect(service: keyof typeof disconnections) {
  const { t } = useLocale();
  const { mutation, title, question, ...options }: Disconnection = disconnections[service];
  const [disconnect] = useAction(mutation, { ...options, onError: showFailure });
  return () =>
    openModal('ConfirmModal', { title: t(title), message: t(question), onConfirm: () => disconnect({}) });
}
