import { CHAT } from '@/api/main/chats';
import { UNLOCK_CHAT } from '@/api/store';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { useCreditSpend } from '@/features/credits/spend/useCreditSpend';
import { Touchable } from '@/ui/controls/Touchable';
import type { AppNotif } from './appNotif';
import { AppNotification, BannerTexts } from './AppNotification';
import { trackTap } from './bannerKinds';
import { closeNotification, getNotification } from './queue';

const PRICE = 300;

/** Offers to pay for a chat whose other member cannot reply. It stays until that is done, or it is closed. */
export function UnlockChatNotif({ notif }: { notif: AppNotif }) {
  const { id, payload: chatId } = notif;
  const { t } = useLocale();
  const track = useTrack();
  const { enough, running, spend } = useCreditSpend({
    price: PRICE,
    document: UNLOCK_CHAT,
    variables: { chatId },
    refetch: [CHAT],
    success: 'Chat unlocked.',
    event: 'chat_unlocked',
    eventProperties: { chatId },
    logAs: 'unlockChat error',
    onSuccess() {
      // By now the entry may be another chat's.
      if (getNotification(id)?.payload === chatId) closeNotification(id);
    },
  });

  function offer() {
    trackTap('unlock_chat_notification_tapped');
    if (!enough) return closeNotification(id);
    openModal('ConfirmModal', {
      title: t('Unlock chat'),
      message: t('Do you want to unlock this chat for 300 credits?'),
      confirmButtonText: t('Unlock chat'),
      onConfirm() {
        track('unlock_chat_modal_confirm');
        void spend();
      },
      onCancel: () => track('unlock_chat_modal_cancel'),
    });
  }

  const content = (
    <Touchable disabled={running} onPress={offer}>
      <BannerTexts
        title={`🙋 ${t('Unable to receive reply')}`}
        message={t(
          'You can unlock the chat for them by using 300 credits. Tap here to unlock and allow replies.',
        )}
      />
    </Touchable>
  );
  return <AppNotification notif={notif} content={content} />;
}
