import { Zodiac } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { CardGrid, type CardPair } from '@/features/discover/cards/CardGrid';
import { getZodiacForCardType } from '@/features/discover/cards/catalogue';
import { useUpdateProfile } from '@/features/profile/useUpdateProfile';
import { chipEnumAsString } from '@/model/member/labels';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { OwnSign } from './OwnSign';

declare module '@/core/navigation/routes' {
  interface Routes {
    DiscoverZodiacScreen: undefined;
  }
}

const pairs: CardPair[] = [
  ['zodiac_aries', 'zodiac_taurus'],
  ['zodiac_gemini', 'zodiac_cancer'],
  ['zodiac_leo', 'zodiac_virgo'],
  ['zodiac_libra', 'zodiac_scorpius'],
  ['zodiac_sagittarius', 'zodiac_capricornus'],
  ['zodiac_aquarius', 'zodiac_pisces'],
];

export function DiscoverZodiacScreen() {
  const { t } = useLocale();
  const ownSign = useProfile().profile?.zodiac;
  const [updateProfile] = useUpdateProfile();

  const handleSelectZodiac = () =>
    chooseFrom(
      t('Set your zodiac'),
      Object.values(Zodiac),
      (zodiac) => chipEnumAsString(zodiac, t),
      (zodiac) => updateProfile({ zodiac }),
    );
  useHeader({ right: <HeaderIcon type="Edit" onPress={handleSelectZodiac} /> });

  return (
    <CardGrid
      pairs={pairs}
      inset={15}
      ratio={1.5}
      colGap={10}
      rowGap={15}
      header={<OwnSign onChoose={handleSelectZodiac} />}
      subtitleOf={(kind) => (getZodiacForCardType(kind) === ownSign ? t('Your zodiac') : undefined)}
    />
  );
}
