import type { CountryCode } from 'libphonenumber-js/mobile';
import { StyleSheet } from 'react-native';
import ChevronDownIcon from 'react-native-heroicons/mini/ChevronDownIcon';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { StyledRNTextInput } from '@/ui/controls/StyledRNTextInput';
import { Touchable } from '@/ui/controls/Touchable';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { countryOf } from './countries';

type Props = {
  typed: string;
  country: CountryCode;
  onType: (typed: string) => void;
  onChooseCountry: (country: CountryCode) => void;
  onSubmit: () => void;
};

/** A phone number behind its country's flag and calling code. Dark in every theme. */
export function PhoneField({ typed, country, onType, onChooseCountry, onSubmit }: Props) {
  const { t, lang } = useLocale();
  const { colors } = useTheme();
  const { flag, name, callingCode } = countryOf(country, lang);
  const hasOwnCode = /^\s*(\+|00)/.test(typed);
  return (
    <Paper width="80%" padding={0} backgroundColor={colors.dark} style={styles.field}>
      <Touchable
        aria-label={`${t('Country')}: ${name} ${callingCode}`}
        onPress={() => openModal('CountryModal', { onChoose: onChooseCountry })}
        style={styles.country}
      >
        <StyledText size={20}>{flag}</StyledText>
        <ChevronDownIcon size={14} color={colors.white} />
        {!hasOwnCode && <StyledText color={colors.white}>{callingCode}</StyledText>}
      </Touchable>
      <StyledRNTextInput
        value={typed}
        onChangeText={onType}
        onSubmitEditing={onSubmit}
        placeholder={t('Phone number')}
        placeholderTextColor={colors.gray}
        inputMode="tel"
        autoComplete="tel"
        autoFocus
        backgroundColor={colors.dark}
        style={styles.number}
      />
    </Paper>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'stretch', boxShadow: '0 2px 6px #00000055' },
  country: { flexDirection: 'row', alignItems: 'center', paddingLeft: 6, paddingRight: 4 },
  number: { flex: 1, minWidth: 0, paddingHorizontal: 4, fontSize: 16, borderRadius: 6, outlineOffset: -1 },
});
