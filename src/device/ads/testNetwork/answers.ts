export type TestAd = { title: string; line: string; pictureUrl: string };

/** What the stand-in server answers under `/ads/`. */
export type TestAnswers = {
  start: { started: true };
  load: { takes: number; ad: TestAd | null };
  display: object;
  consent: { required: boolean };
};
