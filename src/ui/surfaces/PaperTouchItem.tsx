import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import ChevronRightIcon from 'react-native-heroicons/outline/ChevronRightIcon';
import { useTheme } from '@/core/theme/useTheme';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { PaperTouch } from './PaperTouch';

type Props = {
  title: string;
  onPress: () => void;
  icon?: ReactNode;
  subtitle?: string | null;
  subtitle2?: string | null;
  titleWidth?: DimensionValue;
  actionIcon?: ReactNode;
  borderRadius?: number;
};

/** A row of a settings-like list. */
export function PaperTouchItem({
  title,
  icon,
  subtitle,
  subtitle2,
  titleWidth = 200,
  actionIcon,
  ...card
}: Props) {
  const { colors } = useTheme();
  return (
    <PaperTouch {...card} activeOpacity={0.9} alignItems="flex-start" justifyContent="center">
      <Row width="100%" wrap="nowrap" justifyContent="space-between">
        <Row flex={1} wrap="nowrap">
          {icon}
          <Col width={titleWidth} rowGap={3} padding={5} style={styles.texts}>
            <StyledText size={18} weight={600}>
              {title}
            </StyledText>
            {[subtitle, subtitle2].filter(Boolean).map((line, place) => (
              <StyledText key={place} size={14} color={colors.gray}>
                {line}
              </StyledText>
            ))}
          </Col>
        </Row>
        {actionIcon ?? <ReadableIcon Icon={ChevronRightIcon} size={20} color={colors.primary} />}
      </Row>
    </PaperTouch>
  );
}

const styles = StyleSheet.create({ texts: { flexShrink: 1 } });
