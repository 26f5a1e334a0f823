import { ScrollView, type ScrollViewProps } from 'react-native';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';

/** What scrolls under the picture of a screen of own photos or videos. */
export function TileSheet({
  children,
  refreshControl,
}: Pick<ScrollViewProps, 'children' | 'refreshControl'>) {
  return (
    <ScrollView refreshControl={refreshControl} showsVerticalScrollIndicator={false}>
      <ScreenWrapper height="auto" paddingTop={20} rowGap={20}>
        {children}
      </ScreenWrapper>
    </ScrollView>
  );
}
