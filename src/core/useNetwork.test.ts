import { renderHook } from '@testing-library/react';
import { onNetworkReport } from '@/device/system/network';
import { useNetwork } from './useNetwork';

jest.mock('@/device/system/network');

test.each([
  [true, true, true],
  [true, null, true],
  [null, null, true],
  [true, false, false],
  [false, null, false],
])('connected %s and reachable %s counts as %s', (isConnected, isInternetReachable, expected) => {
  jest.mocked(onNetworkReport).mockImplementation((listener) => {
    listener({ isConnected, isInternetReachable });
    return () => {};
  });
  expect(renderHook(useNetwork).result.current.isConnected).toBe(expected);
});
