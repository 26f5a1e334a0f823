import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { Translate } from '@/model/translate';
import { Col } from '@/ui/layout/Col';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';

type Props<Value> = {
  values: readonly Value[];
  label: (value: Value, t: Translate) => string;
  /** In the order of choosing. */
  chosen: Value[];
  onChange: (chosen: Value[]) => void;
  /** A tap adds or removes its value; otherwise it replaces the choice. */
  several?: boolean;
};

export function OptionTiles<Value extends string>({
  values,
  label,
  chosen,
  onChange,
  several,
}: Props<Value>) {
  const { t } = useLocale();
  const { colors } = useTheme();

  function choose(value: Value) {
    if (!several) onChange([value]);
    else onChange(chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value]);
  }

  return (
    <Col role={several ? 'group' : 'radiogroup'} padding={0}>
      {values.map((value) => {
        const selected = chosen.includes(value);
        return (
          <PaperTouch
            key={value}
            role={several ? 'checkbox' : 'radio'}
            aria-checked={selected}
            onPress={() => choose(value)}
            padding={14}
            bgColor={selected ? colors.purple : undefined}
          >
            <StyledText weight={600} align="center" color={selected ? colors.white : undefined}>
              {label(value, t)}
            </StyledText>
          </PaperTouch>
        );
      })}
    </Col>
  );
}
