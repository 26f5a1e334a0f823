import ArchiveBoxArrowDownIcon from 'react-native-heroicons/outline/ArchiveBoxArrowDownIcon';
import EyeIcon from 'react-native-heroicons/outline/EyeIcon';
import EyeSlashIcon from 'react-native-heroicons/outline/EyeSlashIcon';
import LockClosedIcon from 'react-native-heroicons/outline/LockClosedIcon';
import { ARCHIVE_ALL_CHATS } from '@/api/main/chats';
import { useAction } from '@/core/client/useAction';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { openMatches } from '@/core/members/openLists';
import { openArea } from '@/core/navigation/areas';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { Touchable } from '@/ui/controls/Touchable';
import { openOptions } from '@/ui/dialogs/openOptions';
import { useHeader } from '@/ui/headers/useHeader';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Row } from '@/ui/layout/Row';

type ListControls = {
  showArchived: boolean;
  setShowArchived: (showArchived: boolean) => void;
  refresh: () => Promise<void>;
};

const REFRESH_DELAY = 100;

function useOptions({ showArchived, setShowArchived, refresh }: ListControls) {
  const [archiveAll] = useAction(ARCHIVE_ALL_CHATS, {
    onSuccess: () => refresh().then(() => showToast('All chats archived.', 'success')),
    logAs: 'archiveAllchats onError',
  });

  return () =>
    openOptions('Options', [
      {
        text: showArchived ? 'Hide archived chats' : 'Show archived chats',
        Icon: showArchived ? EyeSlashIcon : EyeIcon,
        color: 'gray',
        onPress() {
          setShowArchived(!showArchived);
          setTimeout(refresh, REFRESH_DELAY);
        },
      },
      {
        text: 'Privacy settings',
        Icon: LockClosedIcon,
        color: 'gray',
        onPress: () => openArea('menu', 'PrivacySettings'),
      },
      {
        text: 'Archive all chats',
        Icon: ArchiveBoxArrowDownIcon,
        color: 'orange',
        onPress: () => archiveAll({}),
      },
    ]);
}

export function useChatListHeader(controls: ListControls) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const showOptions = useOptions(controls);

  useHeader({
    right: (
      <Row wrap="nowrap" colGap={6}>
        <Touchable aria-label={t('Matches')} hitSlop={8} onPress={() => openMatches()}>
          <GradientIcon
            iconLib={IconLibs.FontAwesome}
            iconName="heart"
            size={HEADER_ICON_SIZE - 6}
            gradients={colors.gradientSecondary}
          />
        </Touchable>

        <HeaderIcon type={HeaderIconType.Shield} onPress={() => openModal('MessagePrivacyModal')} />
        <HeaderIcon type={HeaderIconType.Options} onPress={showOptions} />
      </Row>
    ),
  });
}
