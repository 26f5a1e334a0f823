import { useLocale } from '@/core/language/useLocale';
import type { Maybe } from '@/model/maybe';
import type { TextKey } from '@/model/translate';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  balance: Maybe<number>;
  /** Without it only the balance is named. */
  sentence?: TextKey;
  color?: string;
};

export function NotEnoughCreditsNotice({ balance, sentence, color }: Props) {
  const { t } = useLocale();
  return (
    <StyledText align="center" color={color}>
      {`${t('You currently have')} ${balance ?? 0} ${t('credits')}.`}
      {sentence && ` ${t(sentence)}`}
    </StyledText>
  );
}
