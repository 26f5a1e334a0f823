import { controlRoutes } from './control/controlRoutes';
import { graphqlRoutes } from './graphql/graphqlRoutes';
import type { Route } from './http/route';
import { mediaRoutes } from './media/mediaRoutes';
import { addressBookRoutes } from './outside/addressBook';
import { adNetworkRoutes } from './outside/adNetwork';
import { captchaRoutes } from './outside/captcha';
import { googleRoutes } from './outside/google';
import { imageSearchRoutes } from './outside/imageSearch';
import { linkConsentRoutes } from './outside/linkConsent';
import { pushRelayRoutes } from './outside/pushRelay';
import { videoServiceRoutes } from './outside/videoService';
import { emailVerificationRoutes } from './pages/emailVerification';
import { embeddedVideoRoutes } from './pages/embeddedVideos';
import { musicPageRoutes } from './pages/musicPages';
import { passwordResetRoutes } from './pages/passwordReset';
import { productPageRoutes } from './pages/productPages';
import { storageRoutes } from './storage/storageRoutes';
import { translationRoutes } from './translations';

/** Every path that the server answers itself. The rest belongs to the web app. */
export const routes: Route[] = [
  ...graphqlRoutes,
  ...controlRoutes,
  ...mediaRoutes,
  ...addressBookRoutes,
  ...adNetworkRoutes,
  ...captchaRoutes,
  ...googleRoutes,
  ...imageSearchRoutes,
  ...linkConsentRoutes,
  ...pushRelayRoutes,
  ...videoServiceRoutes,
  ...storageRoutes,
  ...passwordResetRoutes,
  ...productPageRoutes,
  ...musicPageRoutes,
  ...embeddedVideoRoutes,
  ...emailVerificationRoutes,
  ...translationRoutes,
];
