import { useState } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { useRepeat } from '@/core/timers';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  /** Read once: for a new moment, give the counter a new `key`. */
  expiresDate?: Date | string | number | null;
  textSize?: number;
  color?: string;
  textShadow?: string;
};

const HOUR = 3600;
const DAY = 24 * HOUR;

const secondsUntil = (moment: Date) => Math.floor((moment.getTime() - Date.now()) / 1000);

function clockText(seconds: number) {
  const hours = Math.floor(seconds / HOUR);
  const parts = [...(hours > 0 ? [hours] : []), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}

/** Counts down to a moment, and is gone when that has come. */
export function Counter({ expiresDate, textSize, color, textShadow }: Props) {
  const { t } = useLocale();
  const [end] = useState(() => new Date(expiresDate ?? 0));
  const [seconds, setSeconds] = useState(() => secondsUntil(end));
  const running = seconds > 0;
  useRepeat(() => setSeconds(secondsUntil(end)), running ? 1000 : null);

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
