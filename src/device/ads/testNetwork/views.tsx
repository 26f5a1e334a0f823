// Like a real network's views, these know neither the app's theme nor its language.
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BANNER_SIZE } from '@/device/ads/networks.types';
import { Picture } from '@/device/pictures/Picture';
import type { TestAd } from './answers';

export function BannerView({ ad, width }: { ad: TestAd; width: number }) {
  return (
    <View style={[styles.banner, { width }]}>
      <Picture source={{ uri: ad.pictureUrl }} style={styles.thumbnail} />
      <View style={styles.fill}>
        <Text numberOfLines={1} style={styles.strong}>
          {ad.title}
        </Text>
        <Text numberOfLines={1} style={styles.small}>
          {ad.line}
        </Text>
      </View>
      <Text style={styles.mark}>Test ad</Text>
    </View>
  );
}

type PageProps = { title: string; onClose?: () => void; children: ReactNode };

function Page({ title, onClose, children }: PageProps) {
  return (
    <SafeAreaView role="dialog" aria-modal aria-label={title} style={styles.page}>
      <View style={styles.bar}>
        <Text role="heading" style={styles.strong}>
          {title}
        </Text>
        {onClose && (
          <Pressable
            role="button"
            aria-label={`Close ${title}`}
            onPress={() => onClose()}
            style={styles.cross}
          >
            <Text style={styles.large}>×</Text>
          </Pressable>
        )}
      </View>
      {children}
    </SafeAreaView>
  );
}

function Poster({ ad }: { ad: TestAd }) {
  return (
    <>
      <Picture source={{ uri: ad.pictureUrl }} style={styles.fill} />
      <View style={styles.block}>
        <Text style={styles.large}>{ad.title}</Text>
        <Text style={styles.plain}>{ad.line}</Text>
      </View>
    </>
  );
}

type AdProps = { ad: TestAd; onClose: () => void };

export function InterstitialView({ ad, onClose }: AdProps) {
  return (
    <Page title="Test interstitial" onClose={onClose}>
      <Poster ad={ad} />
    </Page>
  );
}

const REWARD_SECONDS = 5;

export function RewardedView({ ad, onWatched, onClose }: AdProps & { onWatched: () => void }) {
  const [seconds, setSeconds] = useState(REWARD_SECONDS);
  const watched = seconds <= 0;
  const tell = useEffectEvent(onWatched);

  useEffect(() => {
    if (watched) return tell();
    const timer = setInterval(() => setSeconds((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, [watched]);

  return (
    <Page title="Test rewarded ad" onClose={onClose}>
      <Poster ad={ad} />
      <View style={styles.bar}>
        <Text style={styles.strong}>{watched ? 'Reward earned' : `Reward in ${seconds} s`}</Text>
      </View>
    </Page>
  );
}

const answers = { Consent: true, 'Do not consent': false };

export function ConsentView({ onAnswer }: { onAnswer: (consent: boolean) => void }) {
  return (
    <Page title="Test consent form">
      <View style={[styles.block, styles.middle]}>
        <Text style={styles.large}>May ads be chosen for you?</Text>
        <Text style={styles.plain}>
          For that, the ad networks store and access information on this device.
        </Text>
        {Object.entries(answers).map(([title, consent]) => (
          <Pressable key={title} role="button" onPress={() => onAnswer(consent)} style={styles.answer}>
            <Text style={styles.strong}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </Page>
  );
}

export function DebuggerView({ calls, onClose }: { calls: string[]; onClose: () => void }) {
  return (
    <Page title="Test mediation debugger" onClose={onClose}>
      <ScrollView role="list" contentContainerStyle={styles.block}>
        {calls.map((call, place) => (
          <Text key={place} role="listitem" style={styles.plain}>
            {call}
          </Text>
        ))}
      </ScrollView>
    </Page>
  );
}

const INK = '#202124';
const TINT = '#e8eef9';
const { height } = BANNER_SIZE;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  banner: { height, flexDirection: 'row', alignItems: 'center', gap: 10, backgroundColor: TINT },
  thumbnail: { width: height, height },
  mark: {
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    fontSize: 10,
    color: INK,
    backgroundColor: '#ffd54f',
  },
  page: { flex: 1, backgroundColor: 'white' },
  bar: {
    height: 52,
    paddingLeft: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: TINT,
  },
  cross: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  block: { padding: 20, gap: 12 },
  middle: { flex: 1, justifyContent: 'center' },
  answer: { padding: 14, borderRadius: 24, alignItems: 'center', backgroundColor: TINT },
  large: { fontSize: 24, fontWeight: 700, color: INK },
  strong: { fontSize: 15, fontWeight: 700, color: INK },
  plain: { fontSize: 15, color: INK },
  small: { fontSize: 12, color: INK },
});
