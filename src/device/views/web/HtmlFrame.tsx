import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/device/links/isWebAddress';
import type { HtmlFrameProps } from './HtmlFrame.types';

const BRIDGE =
  '<script>window.app = { postMessage: (text) => ReactNativeWebView.postMessage(text) }</script>';

/** A see-through page that fills its parent. */
export function HtmlFrame({ html, baseUrl, title, onMessage }: HtmlFrameProps) {
  return (
    <WebView
      source={{ html: `<!doctype html>${BRIDGE}${html}`, baseUrl }}
      aria-label={title}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isWebAddress(url) || url === 'about:blank'}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      style={{ backgroundColor: 'transparent' }}
    />
  );
}
