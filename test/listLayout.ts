// Nothing is laid out in a test. Without sizes the recycled list draws every row, and is at its end at once.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (height: number) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(844),
    measureFirstChildLayout: box(844),
    measureItemLayout: box(60),
  };
});
