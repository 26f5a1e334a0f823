import type { UserModalParams } from '@/core/members/useOpenMember';
import { UserCard } from './UserCard';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    UserModal: UserModalParams;
  }
}

export function UserModal(params: UserModalParams) {
  return <UserCard {...params} isModal />;
}
