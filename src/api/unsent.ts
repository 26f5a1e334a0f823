// What the services offer and no feature asks for. The stand-in server need not answer it.
import { auth, main, media, pageOf } from './define';
import { chatMember, chatMessage } from './selections';
import { once } from './services';

export const SET_APPLE_AUTH = auth.mutation('setAppleAuth($userId: String!, $token: String!)');
export const CONNECT_INSTAGRAM = once(main.mutation('connectInstagram($code: String!)'));

export const RECENT_LOGINS = main.query('recentLogins', '...UserCardFragment');
export const RECENT_ACTIVE = main.query('recentActive', '...UserCardFragment');
export const POPULAR_PEOPLE = main.query('popularPeople', '...UserCardFragment');
export const MATCHES = main.pagedQuery('matches', 'input', 'nodes { ...UserCardFragment }');
export const GET_BLIND_DATES = main.pagedQuery(
  'getBlindDates',
  'paging',
  'nodes { ownerData { _id } participantData { _id } owner { ...UserCardFragment } }',
);

export const CHAT_MESSAGES = main.customQuery(`chatMessages($chatId: String!, $page: Int!, $limit: Int!) {
  chat(chatId: $chatId) {
    _id
    messages(input: ${pageOf('$page', '$limit')}) { paging { ...PagingData } nodes { ${chatMessage} } }
  }
}`);
export const CHAT_USER_INFO = main.customQuery(`chatUserInfo($chatId: String!) {
  chat(chatId: $chatId) { _id members { ${chatMember} } }
}`);
export const ADD_MESSAGE_REACTION = once(
  main.mutation('addMessageReaction($messageId: String!, $reaction: String!)'),
);
export const REMOVE_MESSAGE_REACTION = main.mutation('removeMessageReaction($messageId: String!)');

// A query, but each translation is taken from the member's tokens.
export const GET_TRANSLATED_TEXT = once(
  media.query(
    'getTranslatedText($messageId: String!)',
    'translatedText { toLang translated } availableTranslationAmount',
  ),
);

export const PUBLIC_REELS = main.query(
  'reels($limit: Int!)',
  '_id url thumbnailUrl thumbnailBlurhash uploadId uploadComplete user { ...UserReelFragment } views',
);

export const HELLO = main.query('hello($name: String)');
export const NEWS = main.query('news($limit: Int!, $lang: String)', '_id title subtitle message date');
export const GET_AMAZON_AFFILIATE_IMAGE_LINKS = main.query(
  'getAmazonAffiliateImageLinks($category: AffiliateLinkCategory)',
  '_id imageSource href',
);
export const GET_SHOP_PRODUCTS = main.query(
  'getShopProducts($category: ShopProductCategory)',
  '_id title imageSource href',
);
