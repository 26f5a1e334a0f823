import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/device/links/isWebAddress';
import type { WatchedPageProps } from './WatchedPage.types';

/** A provider's page that is followed to its redirect. It keeps its cookies, so a member signs in there once. */
export function WatchedPage({ frame, ...page }: WatchedPageProps) {
  return frame(<Page {...page} />);
}

function Page({ url, title, forgetful, onAddress }: Omit<WatchedPageProps, 'frame'>) {
  const view = useRef<WebView>(null);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      aria-label={title}
      // On Android this empties the cookies as the page opens, and keeps those that it sets.
      incognito={forgetful}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => isWebAddress(request.url) && !onAddress(request.url)}
      // Android doesn't ask before every load.
      onNavigationStateChange={(state) => {
        if (onAddress(state.url)) view.current?.stopLoading();
      }}
      containerStyle={{ width: '100%' }}
    />
  );
}
