import type { Profile } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { cardFields, chipTexts, type FieldKey } from '@/model/member/profileFields';
import type { TextKey } from '@/model/translate';
import { AppearChip, PersonalChip } from '@/ui/controls/AppearChip';
import { Row } from '@/ui/layout/Row';
import { Section } from './Section';

type Kind = {
  title: TextKey;
  fields: readonly FieldKey[];
  Chip?: typeof PersonalChip;
  /** When the title shows even without a chip. */
  showsBare?: (profile: Profile) => boolean;
};

const kinds = {
  InterestedIn: { title: 'Interested in', fields: ['lookingFor'] },
  Appear: { title: 'Appearance', fields: cardFields('appearance'), Chip: AppearChip },
  PersonalInfo: {
    title: 'Personal info',
    fields: cardFields('personal'),
    showsBare: ({ describeYourself }) => Boolean(describeYourself),
  },
  Personality: { title: 'Personality traits', fields: ['personality'] },
  Interests: { title: 'Interests', fields: ['interests'] },
  Languages: { title: 'Languages', fields: ['languages'] },
} satisfies Record<string, Kind>;

/** What a member discloses in some fields of the profile, or nothing at all. */
export function ChipSection({ kind, profile }: { kind: keyof typeof kinds; profile: Profile }) {
  const { t } = useLocale();
  const { title, fields, Chip = PersonalChip, showsBare }: Kind = kinds[kind];
  const chips = chipTexts(profile, fields, t);
  if (chips.length === 0 && !showsBare?.(profile)) return null;

  return (
    <Section title={t(title)}>
      <Row width="100%">
        {chips.map((text, place) => (
          <Chip key={place}>{text}</Chip>
        ))}
      </Row>
    </Section>
  );
}
