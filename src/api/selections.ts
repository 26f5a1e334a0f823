// Selections that several documents share. An object without an id is selected whole everywhere:
// the cache replaces it as one value, so a shorter answer would take fields from another screen.

export const location = '_id country county city geo { _id type coordinates }';

export const profile = `
  _id firstName lastName birthDate gender lookingFor hereTo interests personality languages
  relationshipStatus sexuality eyeColor hairColor beard tattoo etnicity religion zodiac kids living
  smoking alcohol length weight describeYourself
  work { title company education }
  location { ${location} }`;

export const picture = '_id thumbnailUrl url blurhash';

export const vote = 'vote hot date';

export const likeStreak = 'likeStreakDaysMax likeStreakDays likeStreakCount';

export const voicePrompt = 'text uploadId url uploadComplete';

export const travelPlan = `fromDate toDate description location { ${location} }`;

export const tiktok = '_id updatedDate media { id embed_link cover_image_url }';

const track = 'name played_at external_url image artist';

export const spotifyMedia = `
  recent_track { ${track} }
  top_artists { name image external_url followers popularity }
  top_tracks { ${track} }`;

export const uploadPostInfo = 'postUrl fields { key value }';

export const cards = 'nodes { ...UserCardFragment }';

export const attachment = 'contentType url thumbnailUrl expired deleted uploadComplete uploadId blurhash';

const person = `
  _id username deleted lastActive created admin
  profilePhoto { ...PhotoFragment }
  profile { _id firstName lastName birthDate }`;

export const chatMember = `
  ${person}
  showOnlineStatus sendingLive mood moodDate isPopular isNew aiCoach isMatch
  profile { location { ${location} } }`;

export const messagePreview = `
  _id clientId chatId text created fromId viewedByIds videoCallRequest snapFlirt
  attachments { ${attachment} }`;

export const chatMessage = `
  ${messagePreview}
  translated { toLang translated }
  reactions { userId created reaction user { ${person} } }`;
