import { useState } from 'react';
import { View } from 'react-native';
import { isWebAddress } from '@/device/links/isWebAddress';
import type { WebPageProps } from './WebPage.types';

/** A foreign page keeps its own origin, as players need. On ours it could reach the app and its token. */
function sandboxFor(url: string) {
  // A link reads an address as the frame will, and doesn't throw on a broken one.
  const foreign = Object.assign(document.createElement('a'), { href: url }).origin !== location.origin;
  return `allow-scripts allow-forms allow-popups${foreign ? ' allow-same-origin' : ''}`;
}

export function WebPage({ url, title, style }: WebPageProps) {
  const [loaded, setLoaded] = useState(false);
  return (
    <View style={[{ flex: 1 }, style]}>
      {isWebAddress(url) && (
        <iframe
          src={url}
          title={title ?? url}
          sandbox={sandboxFor(url)}
          onLoad={() => setLoaded(true)}
          style={{ flex: 1, width: '100%', border: 0, opacity: loaded ? 1 : 0 }}
        />
      )}
    </View>
  );
}
