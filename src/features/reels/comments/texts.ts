export const PHOTO_NEEDED = 'You need to set a profile photo to add comments.';
