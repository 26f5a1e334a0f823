import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { useLater } from '@/core/timers';
import { useDeactivate } from './useDeactivate';

const BETWEEN_DIALOGS = 500;

/** Gives the last warning before a deletion. Its "Confirm" leads to the survey, `delay` milliseconds later. */
export function useConfirmDeletion(delay: number) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const later = useLater();
  return () =>
    openModal('ConfirmModal', {
      title: t('Permanently delete account'),
      message: t(
        'A deleted account is deleted permanently and cannot be restored. Your username can never be used again, and the credits you hold are lost and will not be refunded.',
      ),
      confirmButtonGradients: [colors.red, colors.purple],
      onConfirm: () => later(() => openModal('DeleteSurveyModal'), delay),
    });
}

/** Offers a member who wants to leave a pause first, and the deletion second. */
export function useDeleteAccount() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const later = useLater();
  const deactivate = useDeactivate();
  const confirmDeletion = useConfirmDeletion(BETWEEN_DIALOGS);

  function deleteAccount() {
    openModal('ConfirmModal', {
      title: t('Delete account?'),
      message: t(
        'Are you sure you want to delete your account? This action cannot be undone. If you delete your account, all your data will be lost. You may pause your account instead, then you can come back anytime. A paused account will not be visible to others.',
      ),
      cancelButtonText: t('Pause'),
      cancelButtonGradients: [colors.red, colors.orange],
      onCancel: () => deactivate(true),
      confirmButtonText: t('Delete'),
      confirmButtonGradients: [colors.red, colors.purple],
      onConfirm: () => later(confirmDeletion, BETWEEN_DIALOGS),
    });
  }

  return { deleteAccount };
}
