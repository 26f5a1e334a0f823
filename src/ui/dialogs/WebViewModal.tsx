import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { WebPage } from '@/device/views/web/WebPage';
import { useDialogWidth, useWindowHeight } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';

type Props = { url: string };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    WebViewModal: Props;
  }
}

export function WebViewModal({ url }: Props) {
  const { modalBg } = useTheme();
  const width = useDialogWidth();
  const height = Math.min(useWindowHeight() - 160, 600);
  return (
    <Paper width={width} height={height} borderRadius={15} backgroundColor={modalBg}>
      <WebPage url={url} style={styles.page} />
    </Paper>
  );
}

const styles = StyleSheet.create({ page: { width: '100%' } });
