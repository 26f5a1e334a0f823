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
import { type IconOption, openOptions } from '@/ui/dialogs/openOptions';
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

const settingsLinks: IconOption[] = [
  { text: 'Privacy settings', Icon: LockClosedIcon, onPress: () => openArea('menu', 'PrivacySettings') },
  { text: 'Notifications settings', Icon: BellIcon, onPress: () => openArea('menu', 'NotifSettings') },
];

function useHeaderButtons() {
  const { t } = useLocale();
  const [readAll] = useAction(READ_ALL_NOTIFICATIONS, { refetch: [NOTIFICATIONS] });
  const markAll: IconOption = {
    text: 'Mark all as read',
    Icon: CheckIcon,
    color: 'green',
    onPress: () => readAll({}),
  };
  const showOptions = () => openOptions('Options', [markAll, ...settingsLinks], ICON_SIZE);

  useHeader({
    right: (
      <Row wrap="nowrap" colGap={10}>
        <HeaderIcon type={HeaderIconType.Check} label={t(markAll.text)} onPress={markAll.onPress} />
        <HeaderIcon type={HeaderIconType.Options} onPress={showOptions} />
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
