/*
 * Checks that the header and the tab bar render their moved places once the lists report that they
 * are at rest.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { CollapsingHeader, StickyTabBar } from './CollapsingHeader';
import { useCollapsingHeader } from './useCollapsingHeader';

test('header and bar are drawn again where a phone has moved them, so that their taps are found there', () => {
  const { result } = renderHook(() => useCollapsingHeader({ current: 'a', initialHeight: 200 }));
  // A natively driven value moves views without a render, so the rendered styles stay behind until
  // something draws again.
  const header = { ...result.current, scrollY: new Animated.Value(0, { useNativeDriver: true }) };
  render(
    <>
      <CollapsingHeader header={header} />
      <StickyTabBar header={header} />
    </>,
  );
  const places = () => [screen.toJSON()].flat().map((view) => view?.props.style.transform[0].translateY);

  act(() => header.scrollY.setValue(60));
  expect(places()).toEqual([0, 200]);
  act(header.pages.lists.syncScrollOffset);
  // Both go up by the 60 scrolled: 0 - 60 and 200 - 60.
  expect(places()).toEqual([-60, 140]);
});
