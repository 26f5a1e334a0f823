import type { TypedDocumentNode } from '@apollo/client';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PURCHASE_HOT_LIKES, PURCHASE_SNAP_FLIRTS } from '@/api/store';
import { useLocale } from '@/core/language/useLocale';
import { verbPhrase } from '@/core/language/verbPhrase';
import { useMe } from '@/core/members/useMe';
import { audioClick2 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { AmountTile } from '@/features/credits/spend/AmountTile';
import { SpendControl } from '@/features/credits/spend/SpendControl';
import { countOf } from '@/model/counts';
import type { TextKey, Translate } from '@/model/translate';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { SpendDialog } from './SpendDialog';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    HotLikesModal: undefined;
    SnapFlirtModal: undefined;
  }
}

type Stock = {
  title: (t: Translate) => string;
  goods: 'Hot Likes' | 'Snap Flirts';
  description: TextKey;
  Icon: ComponentType;
  spend: {
    document: TypedDocumentNode<unknown, { amount: number }>;
    tooFew: TextKey;
    success: TextKey;
    review?: boolean;
  };
};

const AMOUNTS = [1, 3, 5] as const;
const PRICE_APIECE = 100;

const HotLikeIcon = () => (
  <LottieAnimation animationName="hotlike" autoPlay loop={false} width={84} height={84} margin={-10} />
);

function SnapFlirtIcon() {
  const { orange } = useTheme().colors;
  return <CustomIcon iconLib="FontAwesome" iconName="envelope-open" size={40} color={orange} />;
}

const hotLikes: Stock = {
  title: (t) => t('Purchase Hot Likes'),
  goods: 'Hot Likes',
  description:
    'Hot Likes are a great way to get more matches! A Hot Like will send a notification to the user that you like and will put you at the top of their stack.',
  Icon: HotLikeIcon,
  spend: {
    document: PURCHASE_HOT_LIKES,
    tooFew: 'You need to get more credits to purchase Hot Likes.',
    success: 'Hot Likes purchased!',
  },
};

const snapFlirts: Stock = {
  title: (t) => verbPhrase(t, 'Purchase', t('Snap Flirts')),
  goods: 'Snap Flirts',
  description:
    'Use Snap Flirts to send flirty messages to other users. Snap Flirt messages do no require you to have a match with the user. They will also receive a push notification.',
  Icon: SnapFlirtIcon,
  spend: {
    document: PURCHASE_SNAP_FLIRTS,
    tooFew: 'You need to get more credits to purchase Snap Flirts.',
    success: 'Snap Flirts purchased!',
    review: true,
  },
};

export const HotLikesModal = () => <StockDialog {...hotLikes} />;
export const SnapFlirtModal = () => <StockDialog {...snapFlirts} />;

function StockDialog({ title, goods, description, Icon, spend }: Stock) {
  const { t } = useLocale();
  const me = useMe();
  const [amount, setAmount] = useState(1);

  function handleSetAmount(chosen: number) {
    setAmount(chosen);
    audioClick2();
  }

  const tiles = (
    <Row role="radiogroup" width="100%" wrap="nowrap" colGap={8}>
      {AMOUNTS.map((each) => (
        <AmountTile key={each} flex={1} selected={each === amount} onPress={() => handleSetAmount(each)}>
          <StyledText size={14} weight={700} style={styles.count}>
            {t(`x${each}`)}
          </StyledText>
          <View style={styles.icon}>
            <Icon />
          </View>
          <StyledText size={18} weight={700}>
            {each * PRICE_APIECE}
          </StyledText>
          <StyledText size={14}>Credits</StyledText>
        </AmountTile>
      ))}
    </Row>
  );

  return (
    <SpendDialog title={title(t)} text={t(description)}>
      {me && tiles}
      <SpendControl
        {...spend}
        price={amount * PRICE_APIECE}
        variables={{ amount }}
        label={verbPhrase(t, 'Buy', countOf(amount, goods, t))}
        showsBalance
        spinnerFor="label"
        closes="dialogsFirst"
      />
    </SpendDialog>
  );
}

const styles = StyleSheet.create({
  count: { position: 'absolute', top: 5, right: 10, zIndex: 1 },
  icon: { height: 64, marginTop: 8, alignItems: 'center', justifyContent: 'center' },
});
