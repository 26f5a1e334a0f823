import { StyleSheet, View } from 'react-native';
import BoltIcon from 'react-native-heroicons/solid/BoltIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  text: TextKey;
  /** Stands under the word "IMPORTANT". */
  important?: boolean;
  /** In heavy type: pink, or in `stressColor`. */
  stressed?: boolean;
  stressColor?: string;
  boltColor?: string;
};

/** One rule of an upload dialog. */
export function UploadRule({ text, important, stressed, stressColor, boltColor }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row width="100%" wrap="nowrap" alignItems="flex-start" colGap={10}>
      <View aria-hidden>
        <ReadableIcon Icon={BoltIcon} size={18} color={boltColor ?? colors.orange} />
      </View>
      <View style={styles.texts}>
        {important && <StyledText size={15} weight={900}>{`${t('IMPORTANT')}: `}</StyledText>}
        <StyledText
          size={15}
          weight={stressed ? 900 : 400}
          color={stressed ? (stressColor ?? colors.pinkContrast) : undefined}
        >
          {t(text)}
        </StyledText>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
