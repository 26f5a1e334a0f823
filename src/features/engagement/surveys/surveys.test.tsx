import { answersDrawn, member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { navigate } from '@/core/navigation/routes';

const TEXT = 'Laughing at the same things.';

async function turnTo(page: number) {
  fireEvent.scroll(screen.getByTestId('survey-pager'), { target: { scrollLeft: page * 390 } });
  await pass(200);
}

async function begin() {
  await signIn();
  renderApp();
  await screen.findByText('Log Out');
  navigate('SurveysScreen');
  await press('Your first date');
  await press('Evening');
}

test('a survey whose answer got lost is not offered again, and its reward is told', async () => {
  await begin();
  await turnTo(1);
  await press('A concert');
  await turnTo(2);
  await member.type(screen.getByLabelText('Type answer here'), TEXT);
  standIn.control.loseAnswer('submitSurvey', 1);
  await press('Submit survey');
  await screen.findByText('Survey submitted! You have earned 50 credits.');
  await screen.findByRole('img', { name: 'Survey submitted!' });
  expect(sent('submitSurvey')).toHaveLength(1);
});

test('a survey is answered, survives a refusal, pays, and is then closed to the member', async () => {
  await begin();
  await screen.findByText('Continue');

  await turnTo(2);
  await member.type(screen.getByLabelText('Type answer here'), TEXT);
  await press('Find unanswered');
  await screen.findByText('Please answer this question.');
  await turnTo(1);
  await press('A concert');
  await press('Coffee');
  await screen.findByText('Go to submit');

  await turnTo(2);
  standIn.control.fail('submitSurvey', 'Not now.', 1);
  await press('Submit survey');
  await screen.findByText('Not now.');
  await answersDrawn();
  await press('Submit survey');
  await screen.findByText('Survey submitted! You have earned 50 credits.');
  expect(sent('submitSurvey')[1]?.variables.args).toMatchObject({
    answers: [{ choices: ['2'] }, { choices: ['3', '0'] }, { choices: [TEXT] }],
  });

  const asked = sent('me').length;
  await screen.findByRole('img', { name: 'Survey submitted!' });
  await pass(3000);
  await waitFor(() => expect(sent('me')).toHaveLength(asked + 1));
  await press('Your first date');
  await screen.findByText('Survey already submitted.');
});
