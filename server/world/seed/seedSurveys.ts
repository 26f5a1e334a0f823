import type { Seeding } from './seeding';

export function seedSurveys({ world }: Seeding) {
  world.surveys.push(
    {
      _id: world.newId(),
      title: 'Your first date',
      description: 'Three quick questions about how you like to meet.',
      rewardType: 'Credits',
      rewardAmount: 50,
      submittedByIds: [],
      questions: [
        {
          type: 'SingleChoice',
          text: 'When would you rather meet?',
          choices: ['Morning', 'Afternoon', 'Evening'],
        },
        {
          type: 'MultipleChoice',
          text: 'What sounds good?',
          choices: ['Coffee', 'A walk', 'Dinner', 'A concert'],
        },
        { type: 'Text', text: 'What makes a first date a good one?', choices: [] },
      ],
    },
    {
      _id: world.newId(),
      title: 'How did you find us?',
      description: 'One question that helps us a lot.',
      rewardType: 'None',
      rewardAmount: 0,
      submittedByIds: [],
      questions: [
        {
          type: 'SingleChoice',
          text: 'Where did you hear of Talvoren?',
          choices: ['From a friend', 'In the store', 'Elsewhere'],
        },
      ],
    },
  );
}
