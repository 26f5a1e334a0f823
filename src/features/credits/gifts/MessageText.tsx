import { ScrollView, StyleSheet } from 'react-native';
import { StyledText } from '@/ui/text/StyledText';

/** A gift's message in a dialog. A long one scrolls. */
export function MessageText({ children }: { children: string }) {
  return (
    <ScrollView style={styles.scroller}>
      <StyledText fontStyle="italic" align="center">
        {children}
      </StyledText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ scroller: { alignSelf: 'stretch', minHeight: 22, maxHeight: 240 } });
