import { FOLLOWERS, ME_BLOCKS, ME_FAVORITES, ME_FOLLOWING, ME_FRIENDS, VISITORS } from '@/api/main/members';
import { relationActions } from './relationActions';
import { RelationList } from './RelationList';

declare module '@/core/navigation/routes' {
  interface Routes {
    VisitorsScreen: undefined;
    FollowingScreen: undefined;
    FollowersScreen: undefined;
    BlockedUsersScreen: undefined;
    FavoritesScreen: undefined;
    FriendsScreen: undefined;
    SentFriendsScreen: undefined;
    ReceivedFriendsScreen: undefined;
  }
}

const { unblock, removeFavorite, removeFriend, cancelRequest, accept, deny } = relationActions;

export const VisitorsScreen = () => (
  <RelationList
    query={VISITORS}
    entriesOf={({ profileVisitors }) => profileVisitors}
    emptyText="No one has visited your profile yet."
    logAs="visitors onError"
  />
);

export const FollowingScreen = () => (
  <RelationList
    query={ME_FOLLOWING}
    entriesOf={({ meFollowing }) => meFollowing}
    emptyText="You do not follow anyone yet."
    logAs="useMeFollowing onError"
  />
);

export const FollowersScreen = () => (
  <RelationList
    query={FOLLOWERS}
    entriesOf={({ followers }) => followers.followers}
    emptyText="You do not have any followers yet."
    logAs="useMeFollowing onError"
  />
);

export const BlockedUsersScreen = () => (
  <RelationList
    query={ME_BLOCKS}
    entriesOf={({ meBlocks }) => meBlocks}
    emptyText="You have not blocked any users yet."
    logAs="useMeBlocks onError"
    actions={[unblock]}
    hideDistance
  />
);

export const FavoritesScreen = () => (
  <RelationList
    query={ME_FAVORITES}
    entriesOf={({ meFavorites }) => meFavorites}
    emptyText="You do not have any favorites yet."
    logAs="useMeFavorites onError"
    actions={[removeFavorite]}
  />
);

export const FriendsScreen = () => (
  <RelationList
    query={ME_FRIENDS}
    entriesOf={({ meFriends }) => meFriends.friends}
    emptyText="You do not have any friends yet."
    logAs="useMeFriends onError"
    actions={[removeFriend]}
  />
);

export const SentFriendsScreen = () => (
  <RelationList
    query={ME_FRIENDS}
    entriesOf={({ meFriends }) => meFriends.friendRequestsSent}
    emptyText="You have not sent any friend requests yet."
    logAs="useMeFriends onError"
    actions={[cancelRequest]}
  />
);

export const ReceivedFriendsScreen = () => (
  <RelationList
    query={ME_FRIENDS}
    entriesOf={({ meFriends }) => meFriends.friendRequestsReceived}
    emptyText="You have not received any friend requests."
    logAs="useMeFriends onError"
    actions={[accept, deny]}
  />
);
