import { StyleSheet } from 'react-native';
import Animated, { SlideInRight } from 'react-native-reanimated';
import { Gender } from '@/api/enums';
import { SET_GENDER_TO_MAN } from '@/api/main/matching';
import type { MatchingMember } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { MATCH_HEADER_HEIGHT } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { showToast, ToastPosition } from '@/core/toasts';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';

type Props = { member: MatchingMember; onFixed: () => void };

/** For moderators: corrects a man whose profile says "woman". */
export function GenderFix({ member, onFixed }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [fix] = useAction(SET_GENDER_TO_MAN, {
    logAs: 'setGenderToMan onError',
    onSuccess: () => {
      onFixed();
      showToast('Gender mismatch fixed.', 'success', ToastPosition.CENTER);
    },
  });

  if (member.profile?.gender !== Gender.Woman) return null;
  return (
    <Animated.View entering={SlideInRight} style={styles.place}>
      <Touchable onPress={() => fix({ userId: member._id })} style={styles.tab}>
        <OnPicture>
          <StyledText weight={900} color={colors.white}>
            {t('Fix Man')}
          </StyledText>
        </OnPicture>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, top: MATCH_HEADER_HEIGHT + 210 },
  tab: {
    padding: 12,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
