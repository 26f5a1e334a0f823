export const PhotosScreen = () => null;
