/*
 * Shows the gifts of a member under two tabs, received and sent. The choice lives in GiftsScreen
 * as one state value; a press on a tab sets it, and the value decides both which tab is marked and
 * which list is mounted. The tabs form a radio group, so that assistive technology can tell which
 * one is chosen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { audioClick3 } from '@/core/sounds';
import { useReadable } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { GiftsHero } from './GiftsHero';
import { ReceivedGifts, SentGifts } from './giftTabs';

declare module '@/core/navigation/routes' {
  interface Routes {
    GiftsScreen: undefined;
  }
}

export function GiftsScreen() {
  // One list is mounted at a time, so switching tabs unmounts the other, and whatever it held in
  // component state is gone on return.
  const [tab, setTab] = useState<'received' | 'sent'>('received');
  return (
    <GiftsHero>
      <Row role="radiogroup" justifyContent="center" colGap={20}>
        <Tab title="Received" active={tab === 'received'} onPress={() => setTab('received')} />
        <Tab title="Sent" active={tab === 'sent'} onPress={() => setTab('sent')} />
      </Row>
      {tab === 'received' ? <ReceivedGifts /> : <SentGifts />}
    </GiftsHero>
  );
}

/**
 * The outer bar keeps its 2 points of height on an inactive tab, so the labels don't move when the
 * pink bar comes and goes. The new bar waits 200 ms before it zooms in, which gives the old one
 * time to shrink first.
 */
function Tab({ title, active, onPress }: { title: TextKey; active: boolean; onPress: () => void }) {
  const { t } = useLocale();
  const pink = useReadable(useTheme().colors.pink);

  function choose() {
    audioClick3();
    hapticImpactLight();
    onPress();
  }

  return (
    <Touchable role="radio" aria-checked={active} onPress={choose} style={styles.tab}>
      <StyledText size={18} weight={700}>
        {t(title)}
      </StyledText>
      <View style={styles.bar}>
        {active && (
          <Animated.View
            entering={ZoomIn.delay(200)}
            exiting={ZoomOut}
            style={[styles.bar, { backgroundColor: pink }]}
          />
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { paddingTop: 16, paddingBottom: 6, gap: 4 },
  bar: { height: 2, borderRadius: 1 },
});
