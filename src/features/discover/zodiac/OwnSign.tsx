import { StyleSheet, View } from 'react-native';
import { ZoomIn } from 'react-native-reanimated';
import type { Zodiac } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { useTheme } from '@/core/theme/useTheme';
import { isReadable } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { chipEnumAsString } from '@/model/member/labels';
import { ReanimatedButton } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { getZodiacForDate, isSign } from './signs';

type Props = { onChoose: () => void };

export function OwnSign({ onChoose }: Props) {
  const { profile, error, refetch } = useProfile();
  return (
    <View style={styles.place}>
      {profile ? (
        <Paper rowGap={10}>
          {isSign(profile.zodiac) ? (
            <ChosenSign sign={profile.zodiac} birthDate={profile.birthDate} />
          ) : (
            <NoSign onChoose={onChoose} />
          )}
        </Paper>
      ) : (
        error && <ErrorAlert error={error} onRetry={refetch} />
      )}
    </View>
  );
}

function ChosenSign({ sign, birthDate }: { sign: Zodiac; birthDate: Maybe<string> }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const suggested = isReadable(birthDate) ? getZodiacForDate(new Date(birthDate)) : sign;
  return (
    <>
      <StyledText size={18} weight={900} align="center">
        {t('Your selected zodiac is')} {chipEnumAsString(sign, t)}
      </StyledText>
      {suggested !== sign && (
        <StyledText color={colors.red} align="center">
          {t('Your birth date suggest that your zodiac is')} {chipEnumAsString(suggested, t)}
        </StyledText>
      )}
    </>
  );
}

function NoSign({ onChoose }: Props) {
  const { t } = useLocale();
  return (
    <>
      <StyledText weight={600} align="center">
        {t("You haven't set your zodiac yet")}
      </StyledText>
      <ReanimatedButton
        kind="accent"
        entering={ZoomIn.delay(300)}
        title={t('Set your zodiac')}
        onPress={onChoose}
      />
    </>
  );
}

const styles = StyleSheet.create({ place: { gap: 10, padding: 10, paddingBottom: 15 } });
