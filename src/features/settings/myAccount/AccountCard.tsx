import type { ComponentType, ReactNode } from 'react';
import { useTheme } from '@/core/theme/useTheme';
import { Row } from '@/ui/layout/Row';
import { LINK_ICON_SIZE, type LinkIconProps } from '@/ui/lists/LinkList';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

type Props = { Icon: ComponentType<LinkIconProps>; iconColor?: string; title: string; children?: ReactNode };

export function AccountCard({ Icon, iconColor, title, children }: Props) {
  const { textColor } = useTheme();
  return (
    <Paper padding={15} rowGap={12} alignItems="stretch">
      <Row wrap="nowrap" colGap={10}>
        <Icon size={LINK_ICON_SIZE} color={iconColor ?? textColor} />
        <StyledText size={18} weight={600} style={{ flex: 1 }}>
          {title}
        </StyledText>
      </Row>
      {children}
    </Paper>
  );
}
