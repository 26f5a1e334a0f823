import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { BORDER_RADIUS, SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { LINK_ICON_SIZE, LinkRow } from '@/ui/lists/LinkList';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';
import type { MenuEntry, MenuPress } from './menuEntries';

type Props = { entries: MenuEntry[]; onPress: (entry: MenuPress) => void };

/** Tiles side by side; a link that stands alone is a row. */
export function MenuLine({ entries, onPress }: Props) {
  return (
    <Animated.View entering={FadeIn} style={styles.line}>
      {entries.map((entry) =>
        entries.length === 1 && 'Icon' in entry ? (
          <LinkRow key={entry.title} title={entry.title} Icon={entry.Icon} onPress={() => onPress(entry)} />
        ) : (
          <Tile key={entry.title} entry={entry} onPress={() => onPress(entry)} />
        ),
      )}
    </Animated.View>
  );
}

function Tile({ entry, onPress }: { entry: MenuEntry; onPress: () => void }) {
  const { t } = useLocale();
  const { textColor } = useTheme();
  return (
    <PaperTouch activeOpacity={0.7} onPress={onPress} style={styles.tile}>
      {'Icon' in entry && <entry.Icon size={LINK_ICON_SIZE} color={textColor} />}
      <StyledText weight={600} align="center">
        {t(entry.title)}
      </StyledText>
      {'Figure' in entry && <entry.Figure />}
    </PaperTouch>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: SPACING },
  tile: { flex: 1, minHeight: 80, gap: 4, justifyContent: 'center', borderRadius: BORDER_RADIUS },
});
