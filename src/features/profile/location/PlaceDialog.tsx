import { Keyboard, StyleSheet } from 'react-native';
import MapPinIcon from 'react-native-heroicons/outline/MapPinIcon';
import Animated, { FadeInRight } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { Point } from '@/device/system/position.types';
import { placeLine, type PlaceNames } from '@/model/member/place';
import { Button, type ButtonProps } from '@/ui/controls/Button';
import { TapBeside } from '@/ui/controls/TapBeside';
import { Touchable } from '@/ui/controls/Touchable';
import { SpinnerInPlace } from '@/ui/feedback/SpinnerInPlace';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { WorldMap } from '@/ui/map/WorldMap';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { PlaceSearch } from './PlaceSearch';
import type { PlacePicker } from './usePlacePicker';

type Props = {
  picker: PlacePicker;
  /** What the line and the map show until the member chooses. */
  start?: { names: PlaceNames; point: Point | undefined };
  placeholder?: string;
  save: Pick<ButtonProps, 'onPress' | 'disabled' | 'loading' | 'gradients'>;
  onCancel: () => void;
};

/** The face of both dialogs in which a place is picked. */
export function PlaceDialog({ picker, start, placeholder, save, onCancel }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <PaperModal borderGradients={colors.gradientPrimary}>
      <TapBeside onPress={Keyboard.dismiss} style={styles.ground} />
      <Col padding={0} alignItems="stretch" style={styles.content}>
        <Row wrap="nowrap" justifyContent="space-between" style={styles.passing}>
          <DialogTitle>{t('Location')}</DialogTitle>
          <FindLocation picker={picker} />
        </Row>
        <PlaceSearch placeholder={placeholder} onChange={picker.pickResult} />
        <WorldMap height={200} centre={picker.centre ?? start?.point} onPress={picker.pickPoint} />
        <StyledText role="status" weight={600} numberOfLines={1} style={styles.line}>
          {placeLine(picker.place ?? start?.names)}
        </StyledText>
        <Row justifyContent="flex-end" colGap={10} style={styles.passing}>
          <Button kind="plain" title={t('Cancel')} onPress={onCancel} />
          <Button kind="accent" title={t('Save')} {...save} />
        </Row>
      </Col>
    </PaperModal>
  );
}

function FindLocation({ picker: { findLocation, locating } }: Pick<Props, 'picker'>) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Animated.View entering={FadeInRight.delay(500)}>
      <Touchable aria-label={t('Find your location')} onPress={findLocation} style={styles.find}>
        <ReadableIcon Icon={MapPinIcon} size={24} color={colors.blue} />
        <SpinnerInPlace loading={locating}>
          <StyledText color={colors.blue}>{t('Find your location')}</StyledText>
        </SpinnerInPlace>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ground: { cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
  content: { flexShrink: 1, pointerEvents: 'box-none' },
  passing: { pointerEvents: 'box-none' },
  line: { lineHeight: 22, minHeight: 22 },
  find: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingVertical: 10, marginVertical: -10 },
});
