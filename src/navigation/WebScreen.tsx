import { WebPage } from '@/device/views/web/WebPage';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';

type Props = { url?: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    WebScreen: Props;
  }
}

export function WebScreen({ url }: Props) {
  return <ScreenWrapper>{url ? <WebPage url={url} /> : null}</ScreenWrapper>;
}
