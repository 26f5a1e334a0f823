import type { ChatMessage } from '@/api/types';
import { messageIsCustom } from '@/features/chat/shareCodes/shareCodes';
import { isSingleEmoji } from '@/model/text/emoji';

export type ContentKind = 'text' | 'voice' | 'attachment' | 'call' | 'share';

/** Until its file is there, and once that has expired, a voice message is drawn as any other attachment. */
const isPlayable = ({ attachments: [first] }: ChatMessage) =>
  first?.contentType === 'audio/mp4' && first.uploadComplete && !first.expired;

const tests: [ContentKind, (message: ChatMessage) => boolean][] = [
  ['text', ({ text }) => isSingleEmoji(text)],
  ['voice', isPlayable],
  ['attachment', ({ attachments }) => attachments.length > 0],
  ['call', ({ videoCallRequest }) => videoCallRequest],
  ['share', ({ text }) => messageIsCustom(text)],
];

/** What a message's bubble holds. The first test that holds decides. */
export const contentKind = (message: ChatMessage) => tests.find(([, holds]) => holds(message))?.[0] ?? 'text';
