import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { PURCHASE_TRANSLATION_TOKENS } from '@/api/store';
import { useLocale } from '@/core/language/useLocale';
import { verbPhrase } from '@/core/language/verbPhrase';
import { changeMe, currentMe, useMe } from '@/core/members/useMe';
import { audioClick } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { useIsNarrow, useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';
import { AmountTile } from './spend/AmountTile';
import { SpendControl } from './spend/SpendControl';

declare module '@/core/navigation/routes' {
  interface Routes {
    TokensScreen: undefined;
  }
}

const PACKS = [1000, 3000, 5000, 10000];
const TILE_GAP = 16;

const priceOf = (tokens: number) => tokens / 10;

export function TokensScreen() {
  const { t } = useLocale();
  const client = useApolloClient();
  const me = useMe();
  const [tokensPurchased, setTokensPurchased] = useState(1000);
  const credits = priceOf(tokensPurchased);

  function selectTokens(tokens: number) {
    audioClick();
    setTokensPurchased(tokens);
  }

  function showStock(availableTranslationAmount: number) {
    const account = currentMe(client)?.account;
    if (account) changeMe(client, { account: { ...account, availableTranslationAmount } });
  }

  return (
    <ScrollScreen>
      <Col alignItems="center" rowGap={24}>
        <StyledText align="center">
          {t(
            'Translation tokens are used to translate your messages. You can buy more tokens at any time for credits.',
          )}
        </StyledText>
        {me && (
          <Row role="radiogroup" width="100%" justifyContent="center" colGap={TILE_GAP} rowGap={TILE_GAP}>
            {PACKS.map((tokens) => (
              <TokenBox
                key={tokens}
                tokens={tokens}
                selected={tokens === tokensPurchased}
                onPress={() => selectTokens(tokens)}
              />
            ))}
          </Row>
        )}
        <SpendControl
          price={credits}
          document={PURCHASE_TRANSLATION_TOKENS}
          variables={{ credits }}
          label={verbPhrase(t, 'Buy', `${tokensPurchased} ${t('tokens')}`)}
          tooFew="You need to get more credits to purchase Translation Tokens."
          success="You purchased translation tokens!"
          sound
          event="translation_token_purchase"
          eventProperties={{ tokensPurchased }}
          onSuccess={(answer) => answer && showStock(answer.purchaseTranslationTokens)}
          spinnerFor="label"
          closes="own"
        />
      </Col>
    </ScrollScreen>
  );
}

function TokenBox({ tokens, ...tile }: { tokens: number; selected: boolean; onPress: () => void }) {
  const { t } = useLocale();
  const { orange } = useTheme().colors;
  const size = useIsNarrow() ? 16 : 18;
  // Two in a row, also on a narrow phone.
  const width = Math.min(160, Math.floor((useWidth() - 40 - TILE_GAP) / 2));
  return (
    <AmountTile {...tile} width={width} rowGap={4}>
      <CustomIcon iconLib="FontAwesome6" iconName="arrow-right-arrow-left" size={30} color={orange} />
      <StyledText size={size} weight={700} align="center">{`${tokens} ${t('tokens')}`}</StyledText>
      <StyledText align="center">{`${priceOf(tokens)} ${t('credits')}`}</StyledText>
    </AmountTile>
  );
}
