import { useEffect, useEffectEvent, useState } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { useRepeat } from '@/core/timers';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  /** Read once: for a new moment, give the counter a new `key`. */
  expiresDate?: Date | string | number | null;
  textSize?: number;
  color?: string;
  textShadow?: string;
  /** Runs two seconds after the end, and then each minute for as long as the counter is still there. */
  onEnded?: () => void;
};

const HOUR = 3600;
const DAY = 24 * HOUR;

/** The text is gone up to a second early, and the server's clock may be a little behind. */
const CERTAINTY = 2000;
const MINUTE = 60_000;

const secondsUntil = (moment: Date) => Math.floor((moment.getTime() - Date.now()) / 1000);

function clockText(seconds: number) {
  const hours = Math.floor(seconds / HOUR);
  const parts = [...(hours > 0 ? [hours] : []), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}

function useEnd(end: Date, onEnded: (() => void) | undefined) {
  const tell = useEffectEvent(() => onEnded?.());
  const isAwaited = onEnded !== undefined;
  useEffect(() => {
    if (!isAwaited) return;
    function tellAndRepeat() {
      tell();
      timer = setTimeout(tellAndRepeat, MINUTE);
    }
    let timer = setTimeout(tellAndRepeat, end.getTime() + CERTAINTY - Date.now());
    return () => clearTimeout(timer);
  }, [end, isAwaited]);
}

/** Counts down to a moment, and is gone when that has come. */
export function Counter({ expiresDate, textSize, color, textShadow, onEnded }: Props) {
  const { t } = useLocale();
  const [end] = useState(() => new Date(expiresDate ?? 0));
  const [seconds, setSeconds] = useState(() => secondsUntil(end));
  const running = seconds > 0;
  useRepeat(() => setSeconds(secondsUntil(end)), running ? 1000 : null);
  useEnd(end, onEnded);

  if (!running) return null;
  const days = Math.floor(seconds / DAY);
  return (
    <StyledText
      role="timer"
      size={textSize}
      weight={900}
      color={color}
      shadow={textShadow}
      style={{ fontVariant: ['tabular-nums'] }}
    >
      {days > 1 ? `${days} ${t('days left')}` : clockText(seconds)}
    </StyledText>
  );
}
