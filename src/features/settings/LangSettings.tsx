import { ME } from '@/api/main/me';
import { translationConfig } from '@/core/language/translations';
import { useTrack } from '@/core/members/useTrack';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { appLogger } from '@/device/log';
import { LanguageList } from '@/features/languages/LanguageList';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { accountLanguage } from './account/accountSettings';
import { useAccountSetting } from './account/useAccountSetting';

declare module '@/core/navigation/routes' {
  interface Routes {
    LanguageSettings: undefined;
  }
}

function refreshLanguages() {
  showToast('Refreshing languages...');
  // Its promise is kept on a failure too: only the callback hears of one.
  void translationConfig.reloadResources(undefined, undefined, (failure?: unknown) => {
    if (!failure) return showToast('Languages refreshed!', 'success');
    appLogger.error('Could not reload the translations', failure);
    showToast('Could not refresh the languages.', 'error');
  });
}

export function LangSettings() {
  const { colors } = useTheme();
  const track = useTrack();
  const [, saveLanguage] = useAccountSetting(accountLanguage, {
    refetch: [ME],
    onSaved: (language) => track('language_updated', { language }),
  });

  useHeader({
    right: (
      <HeaderIcon
        type={HeaderIconType.Refresh}
        circleGradients={[colors.purple, colors.pink]}
        iconColor={colors.white}
        onPress={refreshLanguages}
      />
    ),
  });

  return (
    <ScrollScreen>
      <LanguageList onChange={saveLanguage} />
    </ScrollScreen>
  );
}
