import FACEBOOK_LOGO from '@assets/facebook-logo.png';
import GOOGLE_LOGO from '@assets/google-logo.png';
import INSTAGRAM_LOGO from '@assets/instagram-logo.png';
import SPOTIFY_LOGO from '@assets/spotify-logo.png';
import TIKTOK_LOGO from '@assets/tiktok-logo.png';
import { Picture } from '@/device/pictures/Picture';

const logo = (source: number) =>
  function ServiceIcon({ size }: { size: number }) {
    return <Picture source={source} fit="contain" style={{ width: size, height: size }} />;
  };

export const SpotifyIcon = logo(SPOTIFY_LOGO);
export const FacebookIcon = logo(FACEBOOK_LOGO);
export const GoogleIcon = logo(GOOGLE_LOGO);
export const InstaIcon = logo(INSTAGRAM_LOGO);
export const TiktokIcon = logo(TIKTOK_LOGO);
