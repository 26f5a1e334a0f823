import { answeredOf, panelOn, percentOf, toggleChoice } from './draft';

test.each([
  ['SingleChoice', ['1'], 2, ['2']],
  ['SingleChoice', ['1'], 1, []],
  ['MultipleChoice', ['3'], 0, ['3', '0']],
  ['MultipleChoice', ['3', '0'], 3, ['0']],
] as const)('%s: %j and a press on %i give %j', (type, before, position, choices) => {
  expect(toggleChoice({ type }, { choices: [...before] }, position)).toEqual({ choices });
});

test.each([
  [19, false],
  [20, true],
  [500, true],
  [501, false],
])('a text of %i blanks is an answer: %s', (length, counts) => {
  expect(answeredOf([{ type: 'Text' }], [{ choices: [' '.repeat(length)] }])).toEqual([counts]);
});

test.each([
  [0, [false, true], undefined],
  [0, [true, false], 'continue'],
  [0, [true, true], 'continueOrSubmit'],
  [1, [false, true], 'findUnanswered'],
  [0, [true], 'submit'],
  [0, [], undefined],
])('page %i of %j has the panel %s', (page, answered, panel) => expect(panelOn(page, answered)).toBe(panel));

test('a survey without questions has no progress', () => expect(percentOf([])).toBe(0));
