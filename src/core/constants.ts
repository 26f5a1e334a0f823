import { settings } from '@/device/settings';

export const SPACING = 8;
export const BORDER_RADIUS = 6;
export const TAB_ICON_SIZE = 28;
export const HEADER_ICON_SIZE = 34;
export const TAB_BAR_HEIGHT = 80;
export const NOTIF_ITEM_FONT_SIZE = 16;
export const DEFAULT_CHAT_FONT_SIZE = 17;
/** No view uses it. */
export const MAX_MATCH_SIZE = 600;
export const MATCH_HEADER_HEIGHT = 100;
export const REEL_CARD_HEIGHT = 175;

export const MAX_UPLOAD_SIZE_MB = 128;
/** In bytes. */
export const MAX_UPLOAD_SIZE = MAX_UPLOAD_SIZE_MB * 1_000_000;
export const BOOST_HOURS = 24;
/** The page size of the reel strip. */
export const REELS_AMOUNT = 10;
/** The likes in one day that complete the like streak. */
export const LIKE_STREAK_COUNT = 20;

/** What the services and the analytics are told, in a browser too. */
export const APP_PLATFORM = 'android';
export const { ANDROID_PACKAGE_NAME } = settings;
