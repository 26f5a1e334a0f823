import { StyleSheet, View } from 'react-native';
import type { Me, UserCardFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { LiveButton } from '@/features/live/LiveButton';
import type { Maybe } from '@/model/maybe';
import { type Coordinates, getDistanceInKm } from '@/model/member/distances';
import { getShortName } from '@/model/member/names';
import { isShownOnline } from '@/model/member/presence';
import type { Translate } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';
import { PeopleCard, PeopleCardSkeleton, type Tile } from './PeopleCard';

export type CardLook = {
  /** As in the lists of relations: a shorter name, and neither online dot nor mood. */
  plain?: boolean;
  hideDistance?: boolean;
};

type Props = CardLook &
  Partial<Tile> & {
    user: Maybe<UserCardFragment>;
    viewer: Maybe<Pick<Me, 'showOnlineStatus'>>;
    /** Where the distance is measured from. */
    origin: Coordinates;
    onPress: (user: UserCardFragment) => void;
  };

export function distanceLine(km: number | undefined, t: Translate) {
  if (km === undefined) return undefined;
  const rounded = Math.round(km);
  return rounded < 1 ? t('Very close!') : `${rounded} km`;
}

export function PeopleCardItem(props: Props) {
  const {
    user,
    viewer,
    origin,
    onPress,
    plain,
    hideDistance,
    width = 120,
    height = 175,
    borderRadius,
  } = props;
  const { t } = useLocale();
  if (!user) return <PeopleCardSkeleton width={width} height={height} />;

  const km = getDistanceInKm(origin, user.profile?.location?.geo?.coordinates);
  // Among plain cards an unknown distance keeps its line, so that the names stand level.
  const distance = distanceLine(km, t) ?? (plain ? '\u00a0' : undefined);
  return (
    <View style={{ width }}>
      <Touchable activeOpacity={0.8} onPress={() => onPress(user)}>
        <PeopleCard
          user={user}
          name={getShortName(user, plain ? 10 : 14)}
          isOnline={!plain && isShownOnline(user, viewer)}
          mood={plain ? null : user.mood}
          width={width}
          height={height}
          borderRadius={borderRadius}
        >
          {!hideDistance && distance !== undefined && (
            <StyledText size={12} color="white" shadow="black" numberOfLines={1}>
              {distance}
            </StyledText>
          )}
        </PeopleCard>
      </Touchable>
      {user.sendingLive && (
        <View style={styles.live}>
          <LiveButton text={t('LIVE now')} userId={user._id} username={user.username} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ live: { position: 'absolute', top: 5, right: 5 } });
