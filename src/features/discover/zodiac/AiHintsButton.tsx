import type { Zodiac } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { Button } from '@/ui/controls/Button';
import { isSign } from './signs';

export function AiHintsButton({ zodiac }: { zodiac: Zodiac }) {
  const { t } = useLocale();
  const { colors, screenBg } = useTheme();
  const { profile } = useProfile('cache-only');

  function showHints() {
    if (isSign(profile?.zodiac)) openModal('AnalyzeZodiacModal', { zodiac });
    else showToast('Please select your zodiac sign first.', 'error');
  }

  return (
    <Button title={t('AI Hints')} buttonColor={screenBg} borderColor={colors.purple} onPress={showHints} />
  );
}
