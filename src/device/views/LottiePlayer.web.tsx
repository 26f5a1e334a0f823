import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';
import { appLogger } from '@/device/log';
import type { LottiePlayerProps, LottieSource } from './LottiePlayer.types';

async function loadPlayer(source: LottieSource, container: Element, loop: boolean) {
  const [lottie, document] = await Promise.all([import('lottie-web/build/player/lottie_light'), source()]);
  // The player writes into the document that it is given.
  const animationData = structuredClone(document.default);
  return lottie.default.loadAnimation({ container, animationData, loop, autoplay: false });
}

export function LottiePlayer({ source, playing, loop, speed }: LottiePlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  const [player, setPlayer] = useState<AnimationItem>();

  useEffect(() => {
    if (!box.current) return;
    const loading = loadPlayer(source, box.current, loop);
    loading.then(setPlayer, (error) => appLogger.error('Failed to load an animation', error));
    // A failure has been logged above.
    return () => void loading.then((loaded) => loaded.destroy()).catch(() => {});
  }, [source, loop]);

  useEffect(() => player?.setSpeed(speed), [player, speed]);

  useEffect(() => {
    if (playing) player?.play();
  }, [player, playing]);

  return <div ref={box} style={{ position: 'absolute', inset: 0, lineHeight: 0 }} />;
}
