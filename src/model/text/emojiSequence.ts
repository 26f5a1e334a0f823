/**
 * Finds every emoji whole: a country's flag, a keycap, or pictures joined into one,
 * each with its style, skin tone and region tags.
 */
export const EMOJI_SEQUENCE =
  /[\u{1F1E6}-\u{1F1FF}]{2}|[#*0-9]\uFE0F?\u20E3|[\p{Extended_Pictographic}\p{Emoji_Modifier}](?:\uFE0E|\uFE0F|\p{Emoji_Modifier}|[\u{E0020}-\u{E007F}]|\u200D\p{Extended_Pictographic})*/gu;
