import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { Animation } from '@/ui/animation/Animation';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

const sadLens = () => import('@assets/animations/noMembers.json');

export function NoMembersFound({ title, message }: { title: string; message: string[] }) {
  const { colors } = useTheme();
  return (
    <Col alignItems="center">
      <Animation source={sadLens} autoPlay loop width={260} height={260} />
      <StyledText weight={600} color={colors.pink} align="center" style={styles.line}>
        {title}
      </StyledText>
      {message.map((paragraph) => (
        <StyledText key={paragraph} color={colors.gray} style={styles.line}>
          {paragraph}
        </StyledText>
      ))}
    </Col>
  );
}

const styles = StyleSheet.create({ line: { width: '90%' } });
