import { translate } from '@/core/language/translations';
import { openModal } from '@/core/navigation/dialogs';
import type { ColorName } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { type IconComponent, ReadableIcon } from '@/ui/icons/ReadableIcon';
import type { Option } from './OptionsModal';

export type IconOption = Pick<Option, 'onPress' | 'opensDialog'> & {
  text: TextKey;
  Icon: IconComponent;
  /** Without it the icon takes the colour of the texts. */
  color?: ColorName;
};

/** What stands in the place of an option that isn't offered. */
type None = false | null | undefined;

/** Offers what can be done, each with its icon, in the options dialog. */
export function openOptions(title: TextKey, options: (IconOption | None)[], iconSize = 24) {
  openModal('OptionsModal', {
    title: translate(title),
    options: options
      .filter((option) => !!option)
      .map(({ text, Icon, color, onPress, opensDialog }) => ({
        text: translate(text),
        icon: <OptionIcon Icon={Icon} size={iconSize} color={color} />,
        onPress,
        opensDialog,
      })),
  });
}

function OptionIcon({ color, ...icon }: { Icon: IconComponent; size: number; color?: ColorName }) {
  const { colors } = useTheme();
  return <ReadableIcon {...icon} color={color && colors[color]} />;
}
