import type { CountryCode } from 'libphonenumber-js/mobile';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { StyledRNTextInput } from '@/ui/controls/StyledRNTextInput';
import { Touchable } from '@/ui/controls/Touchable';
import { Col } from '@/ui/layout/Col';
import { useKeyboardHeight } from '@/ui/layout/systemRoom';
import { useWindowHeight } from '@/ui/layout/windowSize';
import { List } from '@/ui/lists/List';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { type Country, findCountries } from './countries';

type Props = { onChoose: (country: CountryCode) => void };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    CountryModal: Props;
  }
}

const MAX_HEIGHT = 520;
const AROUND = 140;

export function CountryModal({ onChoose }: Props) {
  const { t, lang } = useLocale();
  const { colors, textInput } = useTheme();
  const close = useClose();
  const [search, setSearch] = useState('');
  const height = Math.min(MAX_HEIGHT, useWindowHeight() - useKeyboardHeight() - AROUND);

  function choose({ code }: Country) {
    if (close()) onChoose(code);
  }

  return (
    <PaperModal height={height}>
      <Col flex={1} padding={0}>
        <DialogTitle>{t('Country')}</DialogTitle>
        <StyledRNTextInput
          value={search}
          onChangeText={setSearch}
          placeholder={t('Search')}
          placeholderTextColor={textInput.placeholderColor}
          autoCorrect={false}
          height={44}
          style={styles.search}
        />
        <List
          key={search}
          items={findCountries(search, lang)}
          keyOf={({ code }) => code}
          renderItem={(country) => <CountryRow country={country} onPress={() => choose(country)} />}
          empty={<StyledText color={colors.gray}>{t('No country found.')}</StyledText>}
          showsScrollBar
        />
      </Col>
    </PaperModal>
  );
}

function CountryRow({ country, onPress }: { country: Country; onPress: () => void }) {
  const { colors } = useTheme();
  const { flag, name, callingCode } = country;
  return (
    <Touchable aria-label={`${name} ${callingCode}`} onPress={onPress} style={styles.row}>
      <StyledText size={22}>{flag}</StyledText>
      <StyledText style={styles.name}>{name}</StyledText>
      <StyledText color={colors.gray}>{callingCode}</StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 12, borderRadius: 8, fontSize: 16 },
  row: { minHeight: 44, paddingHorizontal: 4, flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
});
