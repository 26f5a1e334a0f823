import { useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/device/links/isWebAddress';
import type { WebPageProps } from './WebPage.types';

/** A page of the web, unseen until its first load has ended. Any other kind of address shows nothing. */
export function WebPage({ url, title, style }: WebPageProps) {
  const [loaded, setLoaded] = useState(false);
  return (
    <View style={[{ flex: 1 }, style]}>
      {isWebAddress(url) && (
        <WebView
          source={{ uri: url }}
          aria-label={title}
          // An address outside this list would be handed to the system, instead of being asked about below.
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={(request) => isWebAddress(request.url)}
          onLoadEnd={() => setLoaded(true)}
          containerStyle={{ opacity: loaded ? 1 : 0 }}
          style={{ backgroundColor: 'transparent' }}
        />
      )}
    </View>
  );
}
