import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import AdjustmentsHorizontalIcon from 'react-native-heroicons/outline/AdjustmentsHorizontalIcon';
import FilmIcon from 'react-native-heroicons/outline/FilmIcon';
import ShieldCheckIcon from 'react-native-heroicons/outline/ShieldCheckIcon';
import { ME_SETTINGS } from '@/api/main/me';
import { PAGED_REELS } from '@/api/main/reels';
import type { PeopleFilterInput } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { stampFilter, useFilter } from '@/core/stores/useFilter';
import { useTheme } from '@/core/theme/useTheme';
import { accountSwitch } from '@/features/settings/account/accountSettings';
import { useAccountSetting } from '@/features/settings/account/useAccountSetting';
import { offeredValues, profileFields } from '@/model/member/profileFields';
import { Slider } from '@/ui/controls/Slider';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { useWidth } from '@/ui/layout/windowSize';
import type { Link } from '@/ui/lists/LinkList';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { Paper } from '@/ui/surfaces/Paper';
import { Label } from '@/ui/text/Label';
import { StyledText } from '@/ui/text/StyledText';
import {
  chosenOf,
  fieldOf,
  type FilterList,
  type FilterSlider,
  lowerLists,
  readSlider,
  sliders,
  upperLists,
} from './filterFields';
import { MultiSelect } from './MultiSelect';

type Props = { filter: PeopleFilterInput; onChange: (change: Partial<PeopleFilterInput>) => void };

export function FilterForm(form: Props) {
  const { t } = useLocale();
  const lists = (some: FilterList[]) => some.map((list) => <ListField key={list} list={list} {...form} />);
  return (
    <ScrollScreen showsVerticalScrollIndicator={false}>
      <SafeSearchCard />
      <Col rowGap={8}>
        <WithIcon Icon={AdjustmentsHorizontalIcon}>
          <Label weight={600}>{t('People Filter')}</Label>
        </WithIcon>
        <StyledText>
          {t(
            'This filter will affect who you see in searches and matching. You can use this to find your perfect match!',
          )}
        </StyledText>
      </Col>
      <SliderField slider={sliders.distance} {...form} />
      <SliderField slider={sliders.age} {...form} />
      {lists(upperLists)}
      <ReelsSwitch />
      <SliderField slider={sliders.length} {...form} />
      <SliderField slider={sliders.weight} {...form} />
      {lists(lowerLists)}
    </ScrollScreen>
  );
}

function SliderField({ slider, filter, onChange }: Props & { slider: FilterSlider }) {
  const { t } = useLocale();
  const { colors, sliderInactiveBg } = useTheme();
  const { bounds, scale } = slider;
  const { label, inUse } = readSlider(slider, filter);
  const title = t(slider.title);
  return (
    <Col rowGap={0} alignItems="stretch">
      <Row wrap="nowrap" justifyContent="space-between">
        <Label weight={600}>{title}</Label>
        <Label weight={600} color={inUse ? colors.primary : colors.gray}>
          {label}
        </Label>
      </Row>
      <Slider
        scale={scale}
        values={bounds.map((bound) => filter[bound])}
        labels={bounds.length === 1 ? [title] : [`${title}: ${t('Minimum')}`, `${title}: ${t('Maximum')}`]}
        width={useWidth() - 60}
        color={inUse ? colors.pink : sliderInactiveBg}
        onChange={(values) =>
          onChange(Object.fromEntries(bounds.map((bound, thumb) => [bound, values[thumb]])))
        }
      />
    </Col>
  );
}

function ListField<List extends FilterList>({ list, filter, onChange }: Props & { list: List }) {
  const { t } = useLocale();
  const { title, filterTitle = title, label } = profileFields[list];
  const chosen = chosenOf(filter, list);
  return (
    <MultiSelect
      title={t(filterTitle)}
      options={offeredValues(list).filter((value) => !chosen.includes(value))}
      value={chosen}
      selectTitle={t('Select')}
      stringConverter={label}
      onChange={(values) => onChange({ [fieldOf(list)]: values })}
    />
  );
}

function setSafeSearch(on: boolean) {
  useFilter.getState().setSafeSearch(on);
  stampFilter();
}

function SafeSearchCard() {
  const { t } = useLocale();
  const safeSearch = useFilter('safeSearch');
  return (
    <Paper alignItems="stretch" rowGap={8}>
      <WithIcon Icon={ShieldCheckIcon}>
        <SwitchRow label={t('Safe search')} weight={600} value={safeSearch} onChange={setSafeSearch} />
      </WithIcon>
      <StyledText>
        {t(
          'Safe search hides explicit content. Turn this on if you do not want to see any content that has been marked as explicit.',
        )}
      </StyledText>
    </Paper>
  );
}

function ReelsSwitch() {
  const { t } = useLocale();
  const [on, flip] = useAccountSetting(accountSwitch('filterReels'), { refetch: [ME_SETTINGS, PAGED_REELS] });
  return (
    <Paper>
      <WithIcon Icon={FilmIcon}>
        <SwitchRow label={t('Filter video reels')} weight={600} value={on} onChange={flip} />
      </WithIcon>
    </Paper>
  );
}

function WithIcon({ Icon, children }: Pick<Link, 'Icon'> & { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Row width="100%" wrap="nowrap" colGap={8}>
      <Icon size={28} color={colors.darkPurpleText} />
      <View style={styles.rest}>{children}</View>
    </Row>
  );
}

const styles = StyleSheet.create({ rest: { flex: 1 } });
