import { useState } from 'react';
import { Keyboard } from 'react-native';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import { ReportProblem, type ReportType } from '@/api/enums';
import { SEND_REPORT } from '@/api/main/me';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { chipEnumAsString } from '@/model/member/labels';
import type { TextKey } from '@/model/translate';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { useHeader } from '@/ui/headers/useHeader';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';
import { StyledText } from '@/ui/text/StyledText';
import { MessageForm } from './MessageForm';

type Props = { reportType: ReportType; contentId: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    ReportScreen: Props;
  }
}

const titles: Record<ReportType, TextKey> = {
  USER: 'Report user',
  POST: 'Report post',
  COMMENT: 'Report comment',
  MESSAGE: 'Report message',
  GROUP: 'Report group',
  LIVE: 'Send report',
  REEL: 'Send report',
};

const GROUP_ADVICE = 'Please describe how you feel this group is violating the';
const MEMBER_ADVICE =
  'We recommend that you block this user if he/she makes you feel uncomfortable. Please report the problem before you block the user so we can take further actions if the user is violating the';

export function ReportScreen({ reportType, contentId }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const track = useTrack();
  const close = useClose();
  const [problem, setProblem] = useState<ReportProblem>('HARASSMENT');
  const [sendReport, sending] = useAction(SEND_REPORT, {
    success: 'Thanks for your report! We will investigate the issue.',
    logAs: 'sendReport onError',
    onSuccess() {
      close();
      track('send_report', { reportType, reportProblem: problem });
    },
  });

  useHeader({ title: t(titles[reportType]) });
  const request = t('Type a message, describing the problem.');

  return (
    <ScrollScreen>
      <StyledText size={15} color={colors.gray}>
        {t(reportType === 'GROUP' ? GROUP_ADVICE : MEMBER_ADVICE)}{' '}
        <StyledText size={15}>{t('terms of use')}</StyledText>.
      </StyledText>
      <ProblemChooser problem={problem} onChoice={setProblem} />
      <StyledText size={15} weight={600}>
        {request}
      </StyledText>
      <StyledText size={15} color={colors.gray}>
        {t('Please describe how this user is causing problems for you or others.')}
      </StyledText>
      <MessageForm
        name={request}
        sending={sending}
        onSend={(message) => void sendReport({ args: { type: reportType, problem, message, contentId } })}
      />
    </ScrollScreen>
  );
}

type ChooserProps = { problem: ReportProblem; onChoice: (problem: ReportProblem) => void };

function ProblemChooser({ problem, onChoice }: ChooserProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const label = (value: ReportProblem) => chipEnumAsString(value, t);

  function choose() {
    Keyboard.dismiss();
    chooseFrom(t('Select problem'), Object.values(ReportProblem), label, onChoice);
  }

  return (
    <>
      <StyledText weight={600}>{t('Please select a problem.')}</StyledText>
      <PaperTouchItem
        icon={<ReadableIcon Icon={HandRaisedIcon} size={48} color={colors.primary} />}
        title={label(problem)}
        onPress={choose}
      />
    </>
  );
}
