import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { type IconComponent, ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { LINK_ICON_SIZE } from '@/ui/lists/LinkList';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

type Titled = { title: TextKey; Icon: IconComponent };

/** A way to earn credits that needs some words. */
export function EarnCard({ title, Icon, text, children }: Titled & { text: string; children?: ReactNode }) {
  const { t } = useLocale();
  return (
    <Paper alignItems="stretch" rowGap={12} paddingTop={14} paddingBottom={14}>
      <Row wrap="nowrap" colGap={10}>
        <ReadableIcon Icon={Icon} size={LINK_ICON_SIZE} />
        <StyledText role="heading" size={18} weight={600} style={styles.title}>
          {t(title)}
        </StyledText>
      </Row>
      <StyledText size={15}>{text}</StyledText>
      {children}
    </Paper>
  );
}

export function EarnButton({
  title,
  Icon,
  onPress,
}: Pick<Titled, 'title'> & Partial<Titled> & { onPress: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Button
      kind="primary"
      title={t(title)}
      icon={Icon && <Icon size={22} color={colors.white} />}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ title: { flex: 1 } });
