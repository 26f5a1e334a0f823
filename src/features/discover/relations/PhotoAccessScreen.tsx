import { PRIVATE_PHOTOS_ACCESS_USERS } from '@/api/main/uploads';
import { relationActions } from './relationActions';
import { RelationList } from './RelationList';

declare module '@/core/navigation/routes' {
  interface Routes {
    PhotoAccessScreen: undefined;
  }
}

/** The one list of who may see the member's private photos and videos. */
export const PhotoAccessScreen = () => (
  <RelationList
    query={PRIVATE_PHOTOS_ACCESS_USERS}
    fetchPolicy="no-cache"
    entriesOf={({ privatePhotosAccessUsers }) => privatePhotosAccessUsers.users.map((user) => ({ user }))}
    emptyText="No one has access to your private photos yet."
    logAs="privatePhotosAccessUsers onError"
    actions={[relationActions.removeAccess]}
  />
);
