import { renderHook, waitFor } from '@testing-library/react';
import { useRefresh } from './useRefresh';

test('a second pull is ignored, and the indicator ends also when the work fails', async () => {
  let fail = (_error: Error) => {};
  const work = jest.fn(() => new Promise((_, reject) => (fail = reject)));
  const { result } = renderHook(() => useRefresh(work).props);

  result.current.onRefresh();
  result.current.onRefresh();
  await waitFor(() => expect(result.current.refreshing).toBe(true));
  expect(work).toHaveBeenCalledTimes(1);

  fail(new Error('Offline'));
  await waitFor(() => expect(result.current.refreshing).toBe(false));
});
