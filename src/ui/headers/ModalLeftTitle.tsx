import { StyleSheet } from 'react-native';
import XMarkIcon from 'react-native-heroicons/outline/XMarkIcon';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { shorten } from '@/model/text/shorten';
import { Row } from '@/ui/layout/Row';
import { useIsNarrow, useWidth } from '@/ui/layout/windowSize';
import { StyledTextResized } from '@/ui/text/StyledTextResized';
import { HeaderButton } from './HeaderButton';

type Props = {
  title: string;
  /** Cuts the title to 20 characters. */
  shortTitle?: boolean;
  /** Instead of closing its screen. */
  onClose?: () => void;
};

export function ModalLeftTitle({ title, shortTitle = true, onClose }: Props) {
  const { t } = useLocale();
  const close = useClose();
  const width = useWidth();
  const maxWidth = useIsNarrow() ? '100%' : width / 2 + 20;
  return (
    <Row wrap="nowrap" maxWidth={maxWidth}>
      <HeaderButton
        Icon={XMarkIcon}
        label={t('Close')}
        width={HEADER_ICON_SIZE}
        size={HEADER_ICON_SIZE}
        onPress={onClose ?? close}
      />
      <StyledTextResized
        role="heading"
        text={shortTitle ? shorten(title, 20) : title}
        size={22}
        weight={900}
        maxTotalCharacters={16}
        style={styles.title}
      />
    </Row>
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1 } });
