import { type Chat, chatBetween, partnerOf } from '@server/world/chats/chats';
import { memberNamed } from '@server/world/members';
import { renderApp, signIn, standIn } from './bed';

const maya = () => memberNamed(standIn.world, 'maya');

/** Maya's chat with that member. */
export const chatWith = (username: string) =>
  chatBetween(standIn.world, maya(), memberNamed(standIn.world, username));

/** Starts the app in one of Maya's chats. */
export async function openChat(chat: Chat = chatWith('jonas')) {
  await signIn();
  renderApp(`/chat/${partnerOf(standIn.world, chat, maya())._id}`);
}
