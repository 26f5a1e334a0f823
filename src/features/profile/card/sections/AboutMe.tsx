import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { TRANSLATE_TEXT } from '@/api/media';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { showError } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colonsToEmoji } from '@/model/text/emoji';
import { Touchable } from '@/ui/controls/Touchable';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

type Props = {
  text: string;
  /** The member's language is not the reader's. */
  foreign: boolean;
};

export function AboutMe({ text, foreign }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const [translation, setTranslation] = useState<string>();
  const [attempt] = useOneAtATime();

  // Past the cache: the answer depends on the reader's language, which the question doesn't name.
  const askForTranslation = () =>
    client
      .query({ query: TRANSLATE_TEXT, variables: { text }, fetchPolicy: 'no-cache' })
      .then(({ data }) => setTranslation(data?.translateText), showError);

  const paragraph = (words: string, size: number) => (
    <StyledText size={size} fontStyle="italic" color={colors.gray} style={{ width: '100%' }}>
      {colonsToEmoji(words)}
    </StyledText>
  );

  return (
    <Section title={t('About me')}>
      <Col padding={0}>
        {paragraph(translation || text, 18)}
        {translation ? paragraph(text, 14) : null}
        {foreign && !translation && (
          <Touchable hitSlop={10} onPress={() => attempt(askForTranslation)}>
            <StyledText color={colors.blue}>{`⇵ ${t('Translate')}`}</StyledText>
          </Touchable>
        )}
      </Col>
    </Section>
  );
}
