import { StyleSheet } from 'react-native';
import Animated, { SlideInRight } from 'react-native-reanimated';
import { GET_MEETS } from '@/api/main/travel';
import { AdUnitType } from '@/core/ads/adUnits';
import { usePagedList } from '@/core/client/usePagedList';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { BannerAd } from '@/features/ads/slots/BannerAd';
import { Button } from '@/ui/controls/Button';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { useWidth } from '@/ui/layout/windowSize';
import { List } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import { MeetItem } from './MeetItem';
import { useMeetActions } from './useMeetActions';

declare module '@/core/navigation/routes' {
  interface Routes {
    MeetScreen: undefined;
  }
}

const MEETS_PAGE_SIZE = 3;

const addMeet = () => navigate('AddMeetScreen');

export function MeetScreen() {
  const me = useMe();
  const width = useWidth();
  const list = usePagedList(GET_MEETS, {}, { limit: MEETS_PAGE_SIZE });
  const actions = useMeetActions();
  useHeader({ right: <HeaderButtons /> });

  const cardWidth = Math.min(width - 40, 500);
  const card = { ...actions, me, cardWidth, cardHeight: 1.5 * cardWidth };
  const hasNone = list.items.length === 0 && !list.loading && !list.error && !list.hasMore;
  return hasNone ? (
    <NoMeets />
  ) : (
    <List
      {...list}
      keyOf={({ _id }) => _id}
      renderItem={(meet) => <MeetItem meet={meet} {...card} />}
      gap={15}
      endSpace={100}
      lookAhead={0.5}
      header={
        <Animated.View entering={SlideInRight.delay(300)} style={styles.banner}>
          <BannerAd adUnitType={AdUnitType.MeetBanner} width={width - 10} />
        </Animated.View>
      }
    />
  );
}

function HeaderButtons() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row colGap={10} wrap="nowrap">
      <HeaderIcon type={HeaderIconType.Filter} onPress={() => navigate('FilterScreen')} />
      <HeaderIcon
        type={HeaderIconType.AddNew}
        label={t('Publish a meet idea')}
        circleGradients={[colors.pink, colors.orange]}
        iconColor={colors.white}
        onPress={addMeet}
      />
    </Row>
  );
}

function NoMeets() {
  const { t } = useLocale();
  return (
    <Col flex={1} alignItems="center" justifyContent="center" padding={20} rowGap={20}>
      <StyledText size={20} weight={900} align="center">
        {t('Currently, no meeting ideas that match your filters could be found.')}
      </StyledText>
      <Button kind="warm" title={t('Publish a meet idea')} onPress={addMeet} />
    </Col>
  );
}

const styles = StyleSheet.create({ banner: { alignItems: 'center', marginVertical: 10 } });
