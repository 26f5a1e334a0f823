import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import type { ReelFeedType } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { reelFeeds } from '@/features/reels/feeds';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { GradientCustomIcon } from '@/ui/icons/GradientCustomIcon';
import { StyledText } from '@/ui/text/StyledText';
import { MyReelsButton } from './reelButtons';

type Props = { tab: ReelFeedType; setTab: (feed: ReelFeedType) => void };

const GLYPH_SIZE = 24;
const CELL_WIDTH = 44;
const LABEL_WIDTH = 180;

const tabs: ReelFeedType[] = ['PUBLIC', 'MOST_VIEWED', 'MOST_LIKED', 'MOST_COMMENTED', 'FOLLOWING', 'SAVED'];

/** The bar of feeds above a grid. */
export function DiscoverReelsTabs({ tab, setTab }: Props) {
  const { headerBg } = useTheme();

  function select(feed: ReelFeedType) {
    hapticImpactLight();
    setTab(feed);
  }

  return (
    <View style={[styles.bar, { backgroundColor: headerBg }]}>
      <Ground color={headerBg}>
        {tabs.map((feed) => (
          <FeedTab key={feed} feed={feed} selected={feed === tab} onPress={() => select(feed)} />
        ))}
        <MyReelsButton size={GLYPH_SIZE} style={styles.cell} />
      </Ground>
    </View>
  );
}

type TabProps = { feed: ReelFeedType; selected: boolean; onPress: () => void };

function FeedTab({ feed, selected, onPress }: TabProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { glyph, glyphSize = GLYPH_SIZE, label } = reelFeeds[feed];
  const icon = glyph && <CustomIcon {...glyph} size={glyphSize} color={colors.gray} />;
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      aria-label={t(label ?? 'All videos')}
      onPress={onPress}
      style={styles.cell}
    >
      {selected ? (
        <GradientCustomIcon icon={icon} size={GLYPH_SIZE} gradients={colors.gradientPrimary} />
      ) : (
        icon
      )}
      {selected && (
        <Animated.View entering={ZoomIn.delay(200)} exiting={ZoomOut} style={styles.mark}>
          {label ? (
            <StyledText size={12} weight={600} color={colors.pink} numberOfLines={1}>
              {t(label)}
            </StyledText>
          ) : (
            <View style={[styles.line, { backgroundColor: colors.pink }]} />
          )}
        </Animated.View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { height: 50, flexDirection: 'row', justifyContent: 'center' },
  cell: { width: CELL_WIDTH, paddingBottom: 14, alignItems: 'center', justifyContent: 'center' },
  mark: {
    position: 'absolute',
    top: 31,
    left: (CELL_WIDTH - LABEL_WIDTH) / 2,
    width: LABEL_WIDTH,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  line: { width: GLYPH_SIZE, height: 2, marginTop: 3, borderRadius: 1 },
});
