import { BORDER_RADIUS, SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import type { Way } from '@/core/navigation/routes';
import type { TextKey } from '@/model/translate';
import { type IconComponent, ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';

export type Link = {
  title: TextKey;
  /** What it is set to, after a colon. */
  value?: string;
  Icon: IconComponent;
  to: Way;
};

export const LINK_ICON_SIZE = 30;

type RowProps = Omit<Link, 'to'> & { iconColor?: string; onPress: () => void };

export function LinkRow({ title, value, Icon, iconColor, onPress }: RowProps) {
  const { t } = useLocale();
  return (
    <PaperTouchItem
      title={value ? `${t(title)}: ${value}` : t(title)}
      titleWidth="auto"
      icon={<ReadableIcon Icon={Icon} size={LINK_ICON_SIZE} color={iconColor} />}
      borderRadius={BORDER_RADIUS}
      onPress={onPress}
    />
  );
}

export function LinkList({ links }: { links: Link[] }) {
  return (
    <Col padding={0} rowGap={SPACING}>
      {links.map(({ to, ...link }) => (
        <LinkRow key={link.title} {...link} onPress={to} />
      ))}
    </Col>
  );
}
