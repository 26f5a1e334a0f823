import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { CentredPulse } from '@/ui/widgets/Pulse';

export const ReelUploadType = { Record: 'Record', Library: 'Library' } as const;
export type ReelUploadType = keyof typeof ReelUploadType;

type Props = { onSelectType: (type: ReelUploadType) => void };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ReelUploadModal: Props;
  }
}

/** Asks where a video is to come from. */
export function ReelUploadModal({ onSelectType }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const close = useClose();
  const select = (type: ReelUploadType) => close.andThen(() => onSelectType(type));

  return (
    <PaperModal>
      <Col alignItems="center">
        <DialogTitle align="center">{t('Press for camera')}</DialogTitle>
        <Touchable
          aria-label={t('Record video')}
          style={styles.record}
          onPress={() => select(ReelUploadType.Record)}
        >
          <CentredPulse size={140} />
          <GradientIcon
            iconLib="MaterialCommunityIcons"
            iconName="record-circle"
            size={100}
            gradients={colors.gradientLogo}
          />
        </Touchable>
        <Button
          kind="accent"
          title={t('Select from library')}
          onPress={() => select(ReelUploadType.Library)}
        />
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  record: { width: 140, height: 140, alignItems: 'center', justifyContent: 'center' },
});
