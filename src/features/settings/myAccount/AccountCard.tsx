import type { ReactNode } from 'react';
import { type IconComponent, ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { LINK_ICON_SIZE } from '@/ui/lists/LinkList';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

type Props = { Icon: IconComponent; iconColor?: string; title: string; children?: ReactNode };

export function AccountCard({ Icon, iconColor, title, children }: Props) {
  return (
    <Paper padding={15} rowGap={12} alignItems="stretch">
      <Row wrap="nowrap" colGap={10}>
        <ReadableIcon Icon={Icon} size={LINK_ICON_SIZE} color={iconColor} />
        <StyledText size={18} weight={600} style={{ flex: 1 }}>
          {title}
        </StyledText>
      </Row>
      {children}
    </Paper>
  );
}
