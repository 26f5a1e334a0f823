import { StyleSheet, View } from 'react-native';
import BoltIcon from 'react-native-heroicons/solid/BoltIcon';
import { useLocale } from '@/core/language/useLocale';
import { useReadable } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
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
  const bolt = useReadable(boltColor ?? colors.orange);
  return (
    <Row width="100%" wrap="nowrap" alignItems="flex-start" colGap={10}>
      <View aria-hidden>
        <BoltIcon size={18} color={bolt} />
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
