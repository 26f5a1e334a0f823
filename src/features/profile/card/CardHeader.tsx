import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import ChatBubbleOvalLeftIcon from 'react-native-heroicons/solid/ChatBubbleOvalLeftIcon';
import CheckBadgeIcon from 'react-native-heroicons/solid/CheckBadgeIcon';
import EllipsisHorizontalIcon from 'react-native-heroicons/solid/EllipsisHorizontalIcon';
import GiftIcon from 'react-native-heroicons/solid/GiftIcon';
import XMarkIcon from 'react-native-heroicons/solid/XMarkIcon';
import Animated, { BounceInUp, ZoomIn } from 'react-native-reanimated';
import type { User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { getNameForUser } from '@/model/member/names';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientCustomIcon } from '@/ui/icons/GradientCustomIcon';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { TopShade } from '@/ui/pictures/TopShade';
import { DialogTitleId } from '@/ui/text/DialogTitle';
import { StyledTextResized } from '@/ui/text/StyledTextResized';
import type { CardActions } from './actions/useCardActions';
import type { Match } from './actions/useMatch';
import { useAtTop } from './CardScroll';
import { Standing } from './Standing';

type Props = {
  user: User | null;
  /** The same member, unless the card is one's own. */
  other: User | null;
  match: Match;
  actions: CardActions | null;
  votable: boolean;
  allowChat: boolean;
  closable: boolean;
};

const ICON_SIZE = 24;

export function CardHeader({ user, other, match, actions, votable, allowChat, closable }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View style={styles.header}>
      <TopShade covering={!useAtTop()} />
      <View style={styles.line}>
        <Name user={user} />
        {other && actions && <MemberButtons actions={actions} admin={other.admin} allowChat={allowChat} />}
        {closable && (
          <IconButton label={t('Close')} onPress={() => closeAllModals()}>
            <XMarkIcon size={ICON_SIZE} color={colors.white} />
          </IconButton>
        )}
      </View>
      {user && match.matchDataFetched && <Standing user={user} match={match} votable={votable} />}
    </View>
  );
}

function Name({ user }: { user: User | null }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View style={styles.name}>
      {user?.verifiedPhoto && (
        <Animated.View role="img" aria-label={t('Verified with photo')} entering={ZoomIn.delay(500)}>
          <ReadableIcon Icon={CheckBadgeIcon} size={ICON_SIZE} color={colors.green} />
        </Animated.View>
      )}
      <StyledTextResized
        id={use(DialogTitleId)}
        role="heading"
        text={getNameForUser(user)}
        size={20}
        maxTotalCharacters={16}
        weight={900}
        color={colors.white}
        shadow="black"
        numberOfLines={2}
        style={styles.yielding}
      />
    </View>
  );
}

type ButtonsProps = { actions: CardActions; admin: boolean; allowChat: boolean };

function MemberButtons({ actions, admin, allowChat }: ButtonsProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { showOptions, gift, chat } = actions;
  return (
    <Animated.View entering={BounceInUp.delay(300)} style={styles.buttons}>
      {!admin && (
        <IconButton label={t('User options')} onPress={showOptions}>
          <EllipsisHorizontalIcon size={ICON_SIZE} color={colors.white} />
        </IconButton>
      )}
      {!admin && (
        <IconButton label={t('Send gift')} onPress={gift}>
          <GradientCustomIcon
            icon={<GiftIcon size={ICON_SIZE} color="white" />}
            size={ICON_SIZE}
            gradients={colors.gradientLogo}
          />
        </IconButton>
      )}
      {allowChat && (
        <IconButton label={t('Start chat')} onPress={chat}>
          <ChatBubbleOvalLeftIcon size={ICON_SIZE} color={colors.white} />
        </IconButton>
      )}
    </Animated.View>
  );
}

function IconButton({
  label,
  onPress,
  children,
}: {
  label: string;
  onPress: () => void;
  children: ReactNode;
}) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.button}>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'box-none' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    paddingRight: 5,
    pointerEvents: 'box-none',
  },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5, pointerEvents: 'none' },
  yielding: { flexShrink: 1 },
  buttons: { flexDirection: 'row' },
  button: { paddingHorizontal: 5, paddingVertical: 10, borderRadius: 17, outlineOffset: -2 },
});
