import { StyleSheet, View } from 'react-native';
import EyeSlashIcon from 'react-native-heroicons/outline/EyeSlashIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import HandThumbUpIcon from 'react-native-heroicons/outline/HandThumbUpIcon';
import HomeIcon from 'react-native-heroicons/outline/HomeIcon';
import RssIcon from 'react-native-heroicons/outline/RssIcon';
import UserGroupIcon from 'react-native-heroicons/outline/UserGroupIcon';
import Animated, { FadeInRight } from 'react-native-reanimated';
import { openLikes } from '@/core/members/openLists';
import { wayTo } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { Spotlights } from '@/features/credits/spotlights/Spotlights';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { type Link, LinkRow } from '@/ui/lists/LinkList';

declare module '@/core/navigation/routes' {
  interface Routes {
    PeopleScreen: undefined;
  }
}

type Entry = Link & { color: 'green' | 'blue' | 'purple' | 'orange' | 'red' };

const entries: Entry[] = [
  { title: 'Profile Visitors', Icon: HomeIcon, color: 'green', to: wayTo('VisitorsScreen') },
  {
    title: 'People That Like You',
    Icon: HandThumbUpIcon,
    color: 'blue',
    to: openLikes,
  },
  { title: 'Private Media Access', Icon: EyeSlashIcon, color: 'purple', to: wayTo('PhotoAccessScreen') },
  { title: 'People That You Follow', Icon: RssIcon, color: 'orange', to: wayTo('FollowingScreen') },
  { title: 'Your Followers', Icon: UserGroupIcon, color: 'orange', to: wayTo('FollowersScreen') },
  { title: 'Blocked Users', Icon: HandRaisedIcon, color: 'red', to: wayTo('BlockedUsersScreen') },
];

export function PeopleScreen() {
  return (
    <ScrollScreen>
      <View style={styles.strip}>
        <Spotlights />
      </View>
      {entries.map((entry) => (
        <PeopleRow key={entry.title} {...entry} />
      ))}
    </ScrollScreen>
  );
}

function PeopleRow({ title, Icon, color, to }: Entry) {
  const { colors } = useTheme();
  return (
    <Animated.View entering={FadeInRight}>
      <LinkRow title={title} Icon={Icon} iconColor={colors[color]} onPress={to} />
    </Animated.View>
  );
}

// From edge to edge.
const styles = StyleSheet.create({ strip: { marginHorizontal: -10 } });
