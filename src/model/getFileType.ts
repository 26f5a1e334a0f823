const mediaTypes = new Map([
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['mp4', 'video/mp4'],
]);

/** The media type of a lower-case extension; any other is given back unchanged. */
export const getFileType = (extension: string) => mediaTypes.get(extension) ?? extension;
