import { useTheme } from '@/core/theme/useTheme';
import { StyledChip, type StyledChipProps } from './StyledChip';

type Props = Pick<StyledChipProps, 'children' | 'chipColor' | 'onClose' | 'onEdit'>;

/** A chip in the theme's chip colours. */
export function AppearChip({ chipColor, ...props }: Props) {
  const { appearChipBg, appearChipFg } = useTheme();
  return (
    <StyledChip
      {...props}
      chipColor={chipColor ?? appearChipBg}
      textColor={appearChipFg}
      closeIconColor={appearChipFg}
      editIconColor={appearChipFg}
    />
  );
}

export function PersonalChip(props: Omit<Props, 'chipColor'>) {
  return <AppearChip {...props} />;
}
