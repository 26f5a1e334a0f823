import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FadeInRight } from 'react-native-reanimated';
import { useTheme } from '@/core/theme/useTheme';
import { useLater } from '@/core/timers';
import { showToast } from '@/core/toasts';
import { AppearChip, PersonalChip } from '@/ui/controls/AppearChip';
import { Button, type ButtonKind, ReanimatedButton } from '@/ui/controls/Button';
import { CustomRefreshControl } from '@/ui/controls/CustomRefreshControl';
import { StyledChip } from '@/ui/controls/StyledChip';
import { StyledRNTextInput } from '@/ui/controls/StyledRNTextInput';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Row } from '@/ui/layout/Row';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

const press = () => showToast<string>('Pressed');

const kinds: ButtonKind[] = [
  'primary',
  'accent',
  'warm',
  'gold',
  'solid',
  'purple',
  'blue',
  'danger',
  'plain',
];

export function ControlSamples() {
  const { colors, paperBg, chipBgGray } = useTheme();
  const [text, setText] = useState('Written in a field');
  const coins = <CustomIcon iconLib="FontAwesome5" iconName="coins" size={18} color={colors.dark} />;
  return (
    <>
      <Section title="Buttons">
        <Row>
          {kinds.map((kind) => (
            <Button kind={kind} key={kind} title={kind} onPress={press} />
          ))}
          <Button title="Bordered" borderColor={colors.primary} onPress={press} />
          <Button kind="solid" title="Disabled" disabled onPress={press} />
          <Button kind="primary" title="Disabled" disabled onPress={press} />
          <Button kind="gold" title="Spend" icon={coins} onPress={press} />
        </Row>
        <ReanimatedButton
          entering={FadeInRight}
          width="100%"
          title="A button whose title is too long for one line grows with it"
          gradients={colors.gradientSecondary}
          textColor={colors.white}
          onPress={press}
        />
      </Section>
      <Section title="Chips">
        <Row>
          <StyledChip chipColor={paperBg} onClose={press} onEdit={press}>
            Both
          </StyledChip>
          <AppearChip>Green eyes</AppearChip>
          <AppearChip onEdit={press}>170 cm</AppearChip>
          <AppearChip onEdit={press} chipColor={chipBgGray}>
            Prefer not to say
          </AppearChip>
          <PersonalChip onClose={press}>Hiking</PersonalChip>
          <PersonalChip onClose={press}>Long walks by the sea that end in a small harbour café</PersonalChip>
        </Row>
      </Section>
      <Section title="Fields">
        <StyledTextInput mode="flat" aria-label="Flat" value={text} onChangeText={setText} />
        <StyledTextInput mode="outlined" placeholder="An outlined field, still empty" />
        <StyledTextInput
          mode="flat"
          aria-label="On a card"
          value={text}
          onChangeText={setText}
          backgroundColor={paperBg}
        />
        <StyledRNTextInput aria-label="Plain" value={text} onChangeText={setText} style={{ padding: 16 }} />
      </Section>
      <PullSample />
    </>
  );
}

function PullSample() {
  const [refreshing, setRefreshing] = useState(false);
  const later = useLater();
  const end = () => later(() => setRefreshing(false), 1000);
  const control = (
    <CustomRefreshControl refreshing={refreshing} setRefreshing={setRefreshing} onRefresh={end} />
  );
  return (
    <ScrollView refreshControl={control} style={{ width: '100%' }}>
      <Paper height={90} justifyContent="center">
        <StyledText>Pull this card down</StyledText>
      </Paper>
    </ScrollView>
  );
}
