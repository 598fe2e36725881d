/*
 * Drives `Loading` through its ref, as a screen would, and checks its queue by what is drawn after
 * `show` and `hide`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Loading, type LoadingHandle } from './Loading';

test('a second box waits for the first; a call that asks for nothing new does not', () => {
  const ref = createRef<LoadingHandle>();
  render(<Loading ref={ref} loadingTitle="操作中..." />);
  const loading = {
    // `act` has the state change drawn before the next line looks at the screen.
    show: (loadingTitle?: string) =>
      act(() => ref.current!.show(loadingTitle ? { loadingTitle } : undefined)),
    hide: () => act(() => ref.current!.hide()),
  };
  expect(ref.current!.isShowing()).toBe(false);

  loading.show();
  loading.show('正在上传...');
  expect(screen.getByText('操作中...')).toBeTruthy();
  loading.hide();
  expect(screen.getByText('正在上传...')).toBeTruthy();
  loading.show();
  loading.hide();
  expect(ref.current!.isShowing()).toBe(false);
  expect(screen.queryByText('正在上传...')).toBeNull();

  // The earlier title has left nothing behind: the one from the props returns.
  loading.show();
  expect(screen.getByText('操作中...')).toBeTruthy();
});
