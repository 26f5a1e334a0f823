import { useQuery } from '@apollo/client/react';
import BellIcon from 'react-native-heroicons/outline/BellIcon';
import CheckIcon from 'react-native-heroicons/outline/CheckIcon';
import LockClosedIcon from 'react-native-heroicons/outline/LockClosedIcon';
import { NOTIFICATIONS, READ_ALL_NOTIFICATIONS } from '@/api/main/notifications';
import { useAction } from '@/core/client/useAction';
import { SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { openArea } from '@/core/navigation/areas';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { Row } from '@/ui/layout/Row';
import { List } from '@/ui/lists/List';
import { notifItems } from './notifItems';

declare module '@/core/navigation/routes' {
  interface Routes {
    NotifScreen: undefined;
  }
}

const ICON_SIZE = 20;

const settingsLinks = [
  { title: 'Privacy settings', Icon: LockClosedIcon, screen: 'PrivacySettings' },
  { title: 'Notifications settings', Icon: BellIcon, screen: 'NotifSettings' },
] as const;

function useHeaderButtons() {
  const { t } = useLocale();
  const { colors, textColor } = useTheme();
  const [readAll] = useAction(READ_ALL_NOTIFICATIONS, { refetch: [NOTIFICATIONS] });
  const markAll = { text: t('Mark all as read'), onPress: () => readAll({}) };

  function openOptions() {
    const links = settingsLinks.map(({ title, Icon, screen }) => ({
      text: t(title),
      icon: <Icon size={ICON_SIZE} color={textColor} />,
      onPress: () => openArea('menu', screen),
    }));
    const icon = <CheckIcon size={ICON_SIZE} color={colors.green} />;
    openModal('OptionsModal', { title: t('Options'), options: [{ ...markAll, icon }, ...links] });
  }

  useHeader({
    right: (
      <Row wrap="nowrap" colGap={10}>
        <HeaderIcon type={HeaderIconType.Check} label={markAll.text} onPress={markAll.onPress} />
        <HeaderIcon type={HeaderIconType.Options} onPress={openOptions} />
      </Row>
    ),
  });
}

export function NotifScreen() {
  const { me, error: meError, refetchMe } = useMeQuery();
  const { data, error, refetch } = useQuery(NOTIFICATIONS, { fetchPolicy: 'network-only' });
  useHeaderButtons();

  // Whether an online dot may be shown depends on the member's own record.
  const nodes = me && data?.notifications.nodes;
  const failure = nodes ? undefined : (error ?? meError);
  const items = (nodes ?? []).flatMap((notif) => {
    const Item = notifItems[notif.type];
    return Item ? [{ notif, Item }] : [];
  });

  return (
    <List
      items={items}
      keyOf={({ notif }) => notif._id}
      kindOf={({ notif }) => notif.type}
      renderItem={({ notif, Item }) => <Item notif={notif} />}
      loading={!nodes && !failure}
      error={failure}
      reload={() => Promise.all([refetch(), !me && refetchMe()])}
      header={<Row height={SPACING} />}
      gap={SPACING}
      endSpace={140}
    />
  );
}
