import { createDeviceStore } from '@/core/stores/createDeviceStore';

type GhostingData = {
  /** The chats in which the member no longer wants to be asked whether they are being ghosted. */
  ignoredChatIds: string[];
  ignoreGhosting: boolean;
};

const defaults: GhostingData = { ignoredChatIds: [], ignoreGhosting: false };

export const useGhostingStore = createDeviceStore('ghosting-storage', defaults, (update, current) => ({
  ignoreChat: (chatId: string) => update({ ignoredChatIds: [...current().ignoredChatIds, chatId] }),
}));
