/*
 * Plays a finger's path over a 3 by 3 pad as responder events: a grant, a move for each further
 * point, and a release where the finger ended.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

/**
 * Shared by all drawings and raised for each event, so time stamps keep rising.
 */
let time = 0;

/** Moves a finger over the shown pattern pad, from point to point of the pattern; -1 is beside all points. */
export function drawPattern(points: string | readonly number[]): void {
  const pad = screen.getByTestId('gesture-pad');
  const cell = (StyleSheet.flatten(pad.props.style).width as number) / 3;
  // The pad stands somewhere on the page.
  const [left, top] = [40, 300];
  const at = (point: number) => {
    // Points count from 0, row by row: on a pad 300 wide, point 5 lies at x = 100 * 2.5 = 250, y =
    // 100 * 1.5 = 150.
    const x = point < 0 ? 1 : cell * ((point % 3) + 0.5);
    const y = point < 0 ? 1 : cell * (Math.floor(point / 3) + 0.5);
    const place = { pageX: left + x, pageY: top + y, locationX: x, locationY: y };
    const touch = {
      touchActive: true,
      ...{ startPageX: x, startPageY: y, startTimeStamp: 0 },
      ...{ currentPageX: x, currentPageY: y, currentTimeStamp: ++time },
      ...{ previousPageX: x, previousPageY: y, previousTimeStamp: time },
    };
    const touchHistory = {
      touchBank: [touch],
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
    };
    return { nativeEvent: { ...place, touches: [place] }, touchHistory };
  };
  // A string gives one point per character, so -1 needs the array form.
  const [first = -1, ...others] = [...points].map(Number);
  fireEvent(pad, 'responderGrant', at(first));
  for (const point of others) fireEvent(pad, 'responderMove', at(point));
  fireEvent(pad, 'responderRelease', at(others.at(-1) ?? first));
}
