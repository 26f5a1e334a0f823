import type { Gender } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { hapticImpactLight } from '@/device/system/haptics';
import { AiHintsButton } from '@/features/discover/zodiac/AiHintsButton';
import { useLive } from '@/features/live/useLive';
import type { Maybe } from '@/model/maybe';
import type { Card } from './card';
import { catalogue, type DiscoverCardType } from './catalogue';
import { DiscoverCard } from './DiscoverCard';

type CardProps = {
  cardWidth: number;
  cardHeight: number;
  /** It replaces the card's own. */
  subtitle?: string;
  /** Runs after the card's own action. */
  onPress?: () => void;
};

/** The card of a kind. `gender` is the member's own. */
export function renderCard(kind: DiscoverCardType, cardProps: CardProps, gender?: Maybe<Gender>) {
  return <CatalogueCard {...cardProps} card={catalogue[kind]} gender={gender ?? 'MAN'} />;
}

function CatalogueCard({ card, gender, ...props }: CardProps & { card: Card; gender: Gender }) {
  const { t } = useLocale();
  const track = useTrack();
  const live = useLive();
  const { title, subtitle, picture, tap, haptic = true, Corner, zodiac } = card;

  const press = () => {
    track(`discover_${tap.name}_pressed`);
    if (haptic) hapticImpactLight();
    tap.follow(title, live);
    props.onPress?.();
  };

  return (
    <DiscoverCard
      title={title}
      subtitle={props.subtitle ?? (subtitle && t(subtitle))}
      width={props.cardWidth}
      height={props.cardHeight}
      image={typeof picture === 'function' ? picture(gender) : picture}
      onPress={press}
      corner={Corner && <Corner />}
      button={zodiac && <AiHintsButton zodiac={zodiac} />}
    />
  );
}
