import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { notificationSwitch } from '@/features/settings/account/accountSettings';
import { useAccountSetting } from '@/features/settings/account/useAccountSetting';
import { Switch } from '@/ui/controls/Switch';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Row } from '@/ui/layout/Row';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

const signupPush = notificationSwitch('signupNotifications', 'push');

export function NewMemberSwitch() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [on, updatePushSettings] = useAccountSetting(signupPush);
  const title = t('New Member Notifications');
  return (
    <Paper backgroundColor={colors.darkPurple}>
      <Row width="100%" wrap="nowrap" colGap={10}>
        <CustomIcon iconLib="MaterialCommunityIcons" iconName="bell-alert" size={24} color={colors.pink} />
        <View style={styles.texts}>
          <StyledText weight={600} color={colors.darkPurpleText}>
            {title}
          </StyledText>
          <StyledText size={15} color={colors.blue}>
            {t('Get notified when new members join.')}
          </StyledText>
        </View>
        <Switch label={title} color={colors.orange} value={on} onChange={updatePushSettings} />
      </Row>
    </Paper>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 2 } });
