import type {
  Ai_Mode,
  AlcoholHabit,
  Beard,
  Etnicity,
  EyeColor,
  Gender,
  HairColor,
  HereTo,
  KidsStatus,
  Living,
  MeetType,
  MeetWhen,
  PostAudience,
  RelationshipStatus,
  Sexuality,
  SmokingHabit,
  Tattoo,
} from '@/api/enums';
import type { Maybe } from '@/model/maybe';
import { inEnglish, translateIfKnown, type TextKey, type Translate } from '@/model/translate';

const UNDISCLOSED = 'Prefer not to say';

/**
 * Makes the label function of a table in the schema's order; its `values` are what pickers and filters offer.
 * `otherwise` labels a missing value, or one that the server learnt after this build.
 */
function labelled<Value extends string>(
  table: Record<Value, TextKey>,
  otherwise: (value: Maybe<string>, t: Translate) => string = () => '',
) {
  const isListed = (value: Maybe<string>): value is Value => !!value && Object.hasOwn(table, value);
  const label = (value: Maybe<Value>, t = inEnglish) =>
    isListed(value) ? t(table[value]) : otherwise(value, t);
  return Object.assign(label, { values: Object.keys(table).filter(isListed) });
}

const asSent = (value: Maybe<string>) => value ?? '';

export const hairColorString = labelled<HairColor>({
  BLACK: 'Black',
  BLONDE: 'Blonde',
  BROWN: 'Brown',
  COLORED: 'Colored',
  GRAY: 'Gray',
  RED: 'Red',
  SHAVED: 'Shaved',
  UNDISCLOSED,
});

export const eyeColorString = labelled<EyeColor>({
  AMBER: 'Amber',
  BLUE: 'Blue',
  BROWN: 'Brown',
  GRAY: 'Gray',
  GREEN: 'Green',
  HAZEL: 'Hazel',
  MIXED: 'Mixed',
  OTHER: 'Other',
  UNDISCLOSED,
});

export const smokingHabitString = labelled<SmokingHabit>({
  HATE_SMOKING: 'No, I hate smoking',
  NO: 'No smoking, never',
  UNDISCLOSED,
  YES_EVERY_DAY: 'Smoking, every day',
  YES_PARTIES: 'Smoking, only at parties',
  YES_SOMETIMES: 'Smoking, sometimes',
});

export const alcoholHabitString = labelled<AlcoholHabit>({
  HATE_ALCOHOL: 'No, I hate alcohol',
  NO: 'No alcohol, never',
  UNDISCLOSED,
  YES_EVERY_DAY: 'Alcohol, every day',
  YES_PARTIES: 'Alcohol, at parties',
  YES_SOMETIMES: 'Alcohol, sometimes',
});

export const kidsStatusString = labelled<KidsStatus>({
  NO_MAYBE_LATER: 'No kids, maybe in the future',
  NO_NEVER: 'No, I do not want kids',
  UNDISCLOSED,
  YES_ADULTS: 'Yes kids, grown up now',
  YES_FULLTIME: 'Yes kids, fulltime',
  YES_PARTTIME: 'Yes kids, part time',
  YES_WANT_MORE: 'Yes kids, and I want more',
});

export const beardString = labelled<Beard>({
  FULL: 'Full beard',
  GOATEE: 'Goatee',
  MUSTACHE: 'Mustache',
  NO: 'No beard',
  SHORT: 'Short beard',
  UNDISCLOSED,
});

export const tattooString = labelled<Tattoo>({
  MANY: 'Many tattoos',
  NO: 'No tattoos',
  ONE: 'One tattoo',
  UNDISCLOSED,
});

export const livingString = labelled<Living>({
  APARTMENT: 'Apartment',
  HOTEL: 'Hotel',
  HOUSE: 'House',
  UNDISCLOSED,
  WITH_PARENTS: 'With parents',
});

export const etnicityString = labelled<Etnicity>({
  AFRICAN_AMERICAN: 'African american',
  AMERICAN_INDIAN: 'American indian',
  ASIAN: 'Asian',
  HISPANIC: 'Hispanic',
  UNDISCLOSED,
  WHITE: 'White',
});

export const genderString = labelled<Gender>({
  MAN: 'Man',
  NON_BINARY: 'Non-binary',
  TRANSGENDER: 'Transgender',
  UNDISCLOSED,
  WOMAN: 'Woman',
});

export const genderPluralString = labelled<Gender>({
  MAN: 'Men',
  NON_BINARY: 'Non-binaries',
  TRANSGENDER: 'Transgenders',
  UNDISCLOSED,
  WOMAN: 'Women',
});

export const relationshipStatusString = labelled<RelationshipStatus>({
  COMPLICATED: 'Complicated relationship',
  IN_OPEN_RELATIONSHIP: 'Open relationship',
  IN_RELATIONSHIP: 'In a relationship',
  MARRIED: 'Married',
  OTHER: 'Other relationship',
  SINGLE: 'Single',
  UNDISCLOSED,
});

export const sexualityString = labelled<Sexuality>({
  ASK_ME: 'Ask me...',
  BISEXUAL: 'Bisexual',
  HETERO: 'Heterosexual',
  HOMO: 'Homosexual',
  OTHER: 'Other',
  UNDISCLOSED,
});

export const meetTypeString = labelled<MeetType>(
  {
    Coffee: 'Coffee',
    Date: 'Dating',
    Dinner: 'Dinner',
    Hangout: 'Hangout',
    Hookup: 'Hookup',
    OneNightStand: 'One night stand',
    Party: 'Party',
    Sport: 'Sport',
  },
  asSent,
);

export const meetWhenString = labelled<MeetWhen>(
  {
    NextWeek: 'Next week',
    ThisWeek: 'This week',
    ThisWeekend: 'This weekend',
    Today: 'Today',
    Tomorrow: 'Tomorrow',
    Within30Days: 'Within 30 days',
  },
  asSent,
);

/** No view uses it. */
export const postAudienceString = labelled<PostAudience>(
  {
    FOLLOWERS: 'Followers',
    FRIENDS: 'Friends',
    GROUP: 'Group',
    MATCHES: 'Matches',
    PUBLIC: 'Public',
  },
  (_, t) => t('Public'),
);

export const aiModeString = labelled<Ai_Mode>(
  {
    FEMININE: 'Feminine',
    FLIRTY: 'Flirty',
    FUN: 'Fun',
    IRONIC: 'Ironic',
    MASCULINE: 'Masculine',
    POETIC: 'Poetic',
    PROFESSIONAL: 'Professional',
    SERIOUS: 'Serious',
  },
  (_, t) => t('Fun'),
);

const hereToEmoji: Record<HereTo, string> = {
  CHAT: '😎',
  DATE: '😘',
  FRIENDSHIP: '😀',
  ONE_NIGHT: '😍',
  RELATIONSHIP: '❤️',
};

const hereToText = labelled<HereTo>({
  CHAT: "I'm here to chat",
  DATE: "I'm here to find dates",
  FRIENDSHIP: "I'm here to find friends",
  ONE_NIGHT: "I'm here for one night stands",
  RELATIONSHIP: "I'm here to find a relationship",
});

export const hereToString = Object.assign(
  (value: Maybe<HereTo>, t = inEnglish) => {
    const text = hereToText(value, t);
    return value && text ? `${hereToEmoji[value]} ${text}` : '';
  },
  { values: hereToText.values },
);

/** Labels the long enums without a table: "CULTURE_AND_BOOKS" reads "Culture & books". */
export function chipEnumAsString(value: Maybe<string>, t = inEnglish) {
  if (!value) return '';
  const words = value.replaceAll('_AND_', ' & ').replaceAll('_', ' ').toLowerCase();
  const label = words === 'undisclosed' ? UNDISCLOSED : words.charAt(0).toUpperCase() + words.slice(1);
  return translateIfKnown(t, label);
}

const measuredIn =
  (unit: string) =>
  (amount: Maybe<number>, t = inEnglish) =>
    amount ? `${amount} ${unit}` : t(UNDISCLOSED);

export const lengthString = measuredIn('cm');
export const weightString = measuredIn('kg');
