export type TestAd = { id: number; title: string; line: string; pictureUrl: string };

/** What the stand-in server answers under `/ads/`. */
export type TestAnswers = {
  start: { started: true };
  load: { takes: number; ad: TestAd | null };
  display: object;
  reward: { type: string; amount: number };
  consent: { required: boolean };
};
