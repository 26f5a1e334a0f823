import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/device/links/isWebAddress';
import type { WatchedPageProps } from './WatchedPage.types';

/** A provider's page that is followed to its redirect. It keeps its cookies, so a member signs in there once. */
export function WatchedPage({ url, title, frame, onAddress }: WatchedPageProps) {
  return frame(<Page url={url} title={title} onAddress={onAddress} />);
}

function Page({ url, title, onAddress }: Pick<WatchedPageProps, 'url' | 'title' | 'onAddress'>) {
  const view = useRef<WebView>(null);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      aria-label={title}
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
