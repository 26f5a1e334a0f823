import picture from '@assets/travelplans.jpg';
import { StyleSheet, View } from 'react-native';
import PaperAirplaneIcon from 'react-native-heroicons/solid/PaperAirplaneIcon';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { MY_DESTINATIONS } from '@/api/main/travel';
import { usePagedList } from '@/core/client/usePagedList';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { Button } from '@/ui/controls/Button';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { List } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import { DestinationItem } from './DestinationItem';

declare module '@/core/navigation/routes' {
  interface Routes {
    TravelPlanScreen: undefined;
  }
}

const DESTINATIONS_PAGE_SIZE = 20;

const addDestination = () => navigate('EditDestinationScreen', {});

export function TravelPlanScreen() {
  const { t } = useLocale();
  const list = usePagedList(MY_DESTINATIONS, {}, { limit: DESTINATIONS_PAGE_SIZE });
  return (
    <HeroScreen
      picture={picture}
      title={t('Travel plans')}
      titleBottom={15}
      figure={
        <View style={styles.figure}>
          <LottieAnimation animationName="travel2" autoPlay loop={false} width={200} height={200} />
        </View>
      }
      corner={<HeaderIcon type={HeaderIconType.Edit} label={t('Add destination')} onPress={addDestination} />}
    >
      <List
        {...list}
        keyOf={({ _id }) => _id}
        renderItem={(destination) => <DestinationItem destination={destination} />}
        gap={15}
        padding={10}
        lookAhead={0.5}
        header={
          <StyledText size={18} align="center" style={styles.intro}>
            {t(
              'Share your travel plans to meet locals and other members visiting the same destination or nearby.',
            )}
          </StyledText>
        }
        empty={<FirstDestination />}
      />
    </HeroScreen>
  );
}

function FirstDestination() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Animated.View entering={ZoomIn} style={styles.first}>
      <Button
        title={t('Add your first destination')}
        icon={<PaperAirplaneIcon size={20} color={colors.white} />}
        gradients={[colors.purple, colors.blue]}
        textColor={colors.white}
        onPress={addDestination}
      />
      <LottieAnimation animationName="travel" autoPlay loop width={260} height={260} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  figure: { marginBottom: -15, pointerEvents: 'none' },
  intro: { margin: 10, marginBottom: 20 },
  first: { alignItems: 'center', gap: 10 },
});
