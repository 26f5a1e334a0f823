import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import PencilSquareIcon from 'react-native-heroicons/outline/PencilSquareIcon';
import PlusCircleIcon from 'react-native-heroicons/outline/PlusCircleIcon';
import type { MeProfile } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { UpdateProfile } from '@/features/profile/useUpdateProfile';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { type IconComponent, ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

/** What the editor hands its groups. */
export type Editing = { profile: MeProfile; performUpdate: UpdateProfile };

type Props = {
  title: TextKey;
  titleIcon?: ReactNode;
  /** Stands before the edit button. */
  control?: ReactNode;
  edit?: Omit<EditButtonProps, 'title'>;
  children: ReactNode;
};

/** One card of the editor. */
export function Group({ title, titleIcon, control, edit, children }: Props) {
  const { t } = useLocale();
  return (
    <Paper role="group" aria-label={t(title)} alignItems="stretch" padding={14} rowGap={10}>
      <Row wrap="nowrap" colGap={20}>
        <Row flex={1} wrap="nowrap">
          {titleIcon}
          <StyledText role="heading" size={18} weight={600} style={styles.yielding}>
            {t(title)}
          </StyledText>
        </Row>
        {control}
        {edit && <EditButton title={title} {...edit} />}
      </Row>
      {children}
    </Paper>
  );
}

const editKinds = {
  pencil: { Icon: PencilSquareIcon, verb: 'Edit' },
  plus: { Icon: PlusCircleIcon, verb: 'Add' },
} as const;

type EditButtonProps = {
  title: TextKey;
  icon?: keyof typeof editKinds;
  completed: boolean;
  onPress: () => void;
};

function EditButton({ title, icon = 'pencil', completed, onPress }: EditButtonProps) {
  const { t } = useLocale();
  const { green, blue } = useTheme().colors;
  const { Icon, verb } = editKinds[icon];
  const label = `${t(verb)}: ${t(title)}`;
  return <GlyphButton Icon={Icon} label={label} color={completed ? green : blue} onPress={onPress} />;
}

type GlyphButtonProps = {
  Icon: IconComponent;
  label: string;
  color: string;
  onPress: () => void;
};

/** As large as a finger, though it takes only its glyph's room. */
export function GlyphButton({ Icon, label, color, onPress }: GlyphButtonProps) {
  return (
    <Touchable aria-label={label} onPress={() => onPress()} style={styles.target}>
      <ReadableIcon Icon={Icon} size={24} color={color} />
    </Touchable>
  );
}

/** A remark in grey. */
export function Hint({ text, size = 14 }: { text: TextKey; size?: number }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <StyledText size={size} color={colors.gray} style={styles.yielding}>
      {t(text)}
    </StyledText>
  );
}

const styles = StyleSheet.create({ yielding: { flexShrink: 1 }, target: { padding: 10, margin: -10 } });
