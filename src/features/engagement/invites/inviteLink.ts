import { INVITE_LINK_PREFIX } from '@/core/addresses';

/** The sign-up page that names who invites, by the id or by the username. */
export const inviteLink = (inviter: string) => `${INVITE_LINK_PREFIX}${encodeURIComponent(inviter)}`;
