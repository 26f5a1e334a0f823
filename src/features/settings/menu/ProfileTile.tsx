import ChevronRightIcon from 'react-native-heroicons/outline/ChevronRightIcon';
import Animated, { FadeInLeft } from 'react-native-reanimated';
import { BORDER_RADIUS } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { useTheme } from '@/core/theme/useTheme';
import { getMeName } from '@/model/member/names';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';

/** The member's picture and name, and the way to their profile. */
export function ProfileTile({ onEdit }: { onEdit: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const me = useMe();
  const { profile } = useProfile();

  return (
    <Animated.View entering={FadeInLeft}>
      <PaperTouch activeOpacity={0.7} borderRadius={BORDER_RADIUS} onPress={onEdit}>
        <Row width="100%" wrap="nowrap" colGap={12}>
          <MemberAvatar member={me} size={48} borderWidth={4} borderGradient={colors.gradientLogo} />
          <Col flex={1} padding={0} rowGap={2}>
            {me && (
              <StyledText size={18} weight={600}>
                {getMeName(profile, me.username, me.admin)}
              </StyledText>
            )}
            <StyledText size={14} color={colors.gray}>
              {t('Edit my profile')}
            </StyledText>
          </Col>
          <ReadableIcon Icon={ChevronRightIcon} size={20} color={colors.primary} />
        </Row>
      </PaperTouch>
    </Animated.View>
  );
}
