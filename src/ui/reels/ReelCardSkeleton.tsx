import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import FilmIcon from 'react-native-heroicons/outline/FilmIcon';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { StyledText } from '@/ui/text/StyledText';
import { CentredPulse } from '@/ui/widgets/Pulse';
import { CardContainer, type CardSize } from './cardParts';

type Props = CardSize & {
  /** Without it a press leads to adding a reel. */
  onPress?: () => void;
  text?: string;
  icon?: ReactNode;
  showPulse?: boolean;
};

const addReel = () => navigate('AddReelScreen');

/** An empty card that invites the member to add a reel. */
export function ReelCardSkeleton({ onPress = addReel, text, icon, showPulse, ...size }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable aria-label={text ?? t('Add video')} activeOpacity={0.8} onPress={() => onPress()}>
      <CardContainer {...size}>
        <View style={styles.centred}>
          {showPulse && <CentredPulse size={100} delay={100} />}
          <View>{icon ?? <ReadableIcon Icon={FilmIcon} size={40} color={colors.gray} />}</View>
        </View>
        {text ? <StyledText align="center">{text}</StyledText> : null}
      </CardContainer>
    </Touchable>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
