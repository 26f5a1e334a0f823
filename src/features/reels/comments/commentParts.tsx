import { StyleSheet, View, type ViewProps } from 'react-native';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable, type TouchableProps } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';

export function CommentContainer({ children, ...touch }: TouchableProps) {
  const backgroundColor = useTheme().name === 'dark' ? '#3A3B3C' : '#f1f2f5';
  return (
    <Touchable activeOpacity={0.8} {...touch} style={[styles.bubble, { backgroundColor }]}>
      <Ground color={backgroundColor}>{children}</Ground>
    </Touchable>
  );
}

export const LinkWrapper = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.links, style]} />
);

export const RepliesWrapper = (props: ViewProps) => <View {...props} style={styles.replies} />;

export function CommentLink({ text, color, ...touch }: TouchableProps & { text: string; color?: string }) {
  return (
    <Touchable {...touch} style={styles.link}>
      <StyledText size={13} weight={700} color={color} selectable={false}>
        {text}
      </StyledText>
    </Touchable>
  );
}

const INDENT = 45;

const styles = StyleSheet.create({
  bubble: { flexShrink: 1, borderRadius: 16, paddingHorizontal: 12, paddingVertical: 8 },
  links: { marginLeft: INDENT, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 15 },
  replies: { marginLeft: INDENT, marginTop: 6, gap: 8 },
  link: { paddingVertical: 6 },
});
