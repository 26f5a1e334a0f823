import { letViewsLeave } from './leavingViews.web';

test("a leaving view's copy that has gone or moved is taken away without a fuss, and no other", () => {
  letViewsLeave();
  const [place, other] = [document.createElement('div'), document.createElement('div')];
  const copy = Object.assign(document.createElement('div'), { isDummy: true });

  other.append(copy);
  place.removeChild(copy);
  expect(other.childNodes).toHaveLength(0);
  place.removeChild(copy);

  expect(() => place.removeChild(other)).toThrow('not a child');
});
