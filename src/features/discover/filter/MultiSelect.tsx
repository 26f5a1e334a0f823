import PlusCircleIcon from 'react-native-heroicons/outline/PlusCircleIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { Translate } from '@/model/translate';
import { PersonalChip } from '@/ui/controls/AppearChip';
import { Touchable } from '@/ui/controls/Touchable';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { Paper } from '@/ui/surfaces/Paper';
import { Label } from '@/ui/text/Label';

type Props<Value> = {
  title: string;
  /** The values still offered. */
  options: readonly Value[];
  value: readonly Value[];
  selectTitle: string;
  stringConverter: (value: Value, t: Translate) => string;
  onChange: (list: Value[]) => void;
};

/** A card with a chip for each chosen value, and a button that offers the others. */
export function MultiSelect<Value>({
  title,
  options,
  value,
  selectTitle,
  stringConverter,
  onChange,
}: Props<Value>) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const label = (one: Value) => stringConverter(one, t);
  const offer = () => chooseFrom(selectTitle, options, label, (choice) => onChange([...value, choice]));
  return (
    <Paper role="group" aria-label={title} alignItems="stretch" rowGap={10}>
      <Row wrap="nowrap" justifyContent="space-between">
        <Label weight={600}>{title}</Label>
        {options.length > 0 && (
          <Touchable aria-label={`${selectTitle}: ${title}`} hitSlop={10} onPress={offer}>
            <ReadableIcon Icon={PlusCircleIcon} size={28} color={colors.darkPurpleText} />
          </Touchable>
        )}
      </Row>
      {value.length > 0 && (
        <Row colGap={8}>
          {value.map((one) => (
            <PersonalChip key={String(one)} onClose={() => onChange(value.filter((other) => other !== one))}>
              {label(one)}
            </PersonalChip>
          ))}
        </Row>
      )}
    </Paper>
  );
}
