import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Chat, Me } from '@/api/types';
import { useLater } from '@/core/timers';
import type { ListHandle } from '@/ui/lists/List';

const SCROLL_DELAY = 50;
/** So little below the window still counts as the end. */
const END_SLACK = 60;

/** A text of the member's own is followed as it is written; what they upload comes with a load. */
function ownUploadIn({ messages: { nodes } }: Chat, me: Me) {
  const [newest] = nodes;
  return newest?.fromId === me._id && newest.attachments.length > 0 ? newest._id : undefined;
}

type Moving = { chat: Chat; me: Me; loads: number; keyboard: number };

/** Keeps the newest message in sight, except for a member who reads further up. */
export function useScrolling({ chat, me, loads, keyboard }: Moving) {
  const list = useRef<ListHandle>(null);
  const atEnd = useRef(true);
  const leftAtEnd = useRef(true);
  const later = useLater();
  const inFront = useIsFocused();
  const scrollToEnd = (animated = true) => later(() => list.current?.scrollToEnd(animated), SCROLL_DELAY);
  const jumpToEnd = useEffectEvent(() => scrollToEnd(false));

  const loaded = loads > 0;
  useEffect(() => {
    if (loaded) jumpToEnd();
  }, [loaded]);
  const ownUpload = ownUploadIn(chat, me);
  useEffect(() => {
    if (ownUpload) jumpToEnd();
  }, [ownUpload]);
  const keyboardShown = keyboard > 0;
  useEffect(() => {
    if (keyboardShown) jumpToEnd();
  }, [keyboardShown]);
  useEffect(() => {
    if (!inFront) return;
    if (leftAtEnd.current) jumpToEnd();
    return () => void (leftAtEnd.current = atEnd.current);
  }, [inFront]);

  return {
    list,
    scrollToEnd,
    onScroll: (_: number, left: number) => void (atEnd.current = left < END_SLACK),
    onResize: () => atEnd.current && scrollToEnd(false),
  };
}
