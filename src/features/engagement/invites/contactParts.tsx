import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { Tick } from '@/ui/icons/Tick';
import { Row } from '@/ui/layout/Row';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';

type CardProps = { name: string; address: string; chosen: boolean; onPress: () => void };

export function ContactCard({ name, address, chosen, onPress }: CardProps) {
  const { colors } = useTheme();
  return (
    <PaperTouch
      role="checkbox"
      aria-checked={chosen}
      bgColor={colors.darkPurple}
      style={styles.card}
      onPress={onPress}
    >
      <Tick on={chosen} size={30} />
      <View style={styles.texts}>
        <StyledText size={18} weight={600} numberOfLines={1}>
          {name}
        </StyledText>
        <StyledText color={colors.blue} numberOfLines={1}>
          {address}
        </StyledText>
      </View>
    </PaperTouch>
  );
}

export function SelectLine({ onAll, onNone }: { onAll: () => void; onNone: () => void }) {
  const { t } = useLocale();
  return (
    <Row justifyContent="center" colGap={20} rowGap={0} paddingBottom={10}>
      <Touchable onPress={onAll} style={styles.select}>
        <Tick on size={24} />
        <StyledText size={18}>{t('Select all')}</StyledText>
      </Touchable>
      <Touchable onPress={onNone} style={styles.select}>
        <Tick on={false} size={24} />
        <StyledText size={18}>{t('Select none')}</StyledText>
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10, minHeight: 64 },
  texts: { flex: 1, gap: 2 },
  select: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 },
});
