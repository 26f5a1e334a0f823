import { useApolloClient } from '@apollo/client/react';
import { ME, SET_MOOD } from '@/api/main/me';
import { runAction } from '@/core/client/useAction';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { translate } from '@/core/language/translations';
import { useLocale } from '@/core/language/useLocale';
import { changeMe, currentMe, useMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { showToast } from '@/core/toasts';
import { colonEmojiToReactionValue } from '@/model/reactions';
import { colonsToEmoji } from '@/model/text/emoji';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';

const QUESTION = 'How are you feeling?';

/** Choosing the mood that is held removes it. */
function useSetMood() {
  const client = useApolloClient();
  const track = useTrack();

  return (code: string) => {
    const mood = code === currentMe(client)?.mood ? null : code;

    function onSuccess() {
      changeMe(client, { mood });
      if (mood) {
        showToast(colonsToEmoji(`${translate('You changed your mood to')} ${mood}`), 'success');
        track('mood_changed', { mood });
      } else {
        showToast('You removed your mood.', 'success');
        track('mood_removed');
      }
    }

    void runAction(client, SET_MOOD, { emojiString: code }, { onSuccess, recheck: [ME] });
  };
}

export function MoodButton() {
  const { t } = useLocale();
  const me = useMe();
  const setMood = useSetMood();

  function choose() {
    if (!me) return;
    openModal('ReactionModal', {
      title: t(QUESTION),
      selected: me.mood ? colonEmojiToReactionValue(me.mood) : undefined,
      onReaction: setMood,
    });
  }

  return (
    <Touchable aria-label={t(QUESTION)} hitSlop={5} onPress={choose}>
      <StyledText
        size={HEADER_ICON_SIZE - 5}
        allowFontScaling={false}
        style={{ opacity: me?.mood ? 1 : 0.6 }}
      >
        {colonsToEmoji(me?.mood ?? ':smile:')}
      </StyledText>
    </Touchable>
  );
}
