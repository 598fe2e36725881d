import { createContext, useContext, useLayoutEffect, useMemo, useRef, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: the one place that draws it
import { Modal, type ModalProps, Pressable, StyleSheet, View } from 'react-native';
import { appWindows, createWindowLine } from '@/core/platform/windowLine';
import { windowsTakeTime } from '@/core/platform/windows';
import { useAppSelector } from '@/core/store/connect';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { coverLastTap, noteTap } from '@/core/utils/taps';
import { useEvent } from '@/ui/hooks/useEvent';
import { TapCover } from './TapCover';
import { useIsCovered } from './useIsCovered';
import { FilledIn } from './useKeptState';

export interface DialogWindowProps extends Omit<ModalProps, 'onDismiss' | 'onRequestClose'> {
  /** No longer visible, it keeps a window that it has, for its closing movement. */
  lingers?: boolean;
  /** Taps still reach it while it closes: for a choice that acts afterwards, of which the last one counts. */
  takesLateTaps?: boolean;
  onRequestClose?: () => void;
  /** Its content is drawn: it has got its turn, or was shown again before it had left. */
  onOpen?: () => void;
  /** Its window has been removed. */
  onGone?: () => void;
}

/** How long a window may take to report its arrival or its dismissal, in ms. */
const REPORT_TIME = 1000;
/** A window that is removed with its owner can report nothing; this covers the system's fade. */
const REMOVAL_TIME = 500;

/*
 * The stages of a dialog, and who moves it on:
 * - waits: its owner has set `visible`. `DialogWindow` has joined the line, and draws nothing before its turn.
 * - comes: `PresentedWindow` draws the system's window, and at `onOpen` `useKeptWindow` moves the content in.
 * - is up: the system has reported the window, or a finger has reached it. Only now may others show over it.
 * - leaves: its owner has taken `visible` back. It takes no taps; `useKeptWindow` moves the content out and then ends
 *   `lingers`; those over it go, and `PresentedWindow` dismisses the window. One whose screen is covered skips the movement.
 * - gone: the system has reported that, or kept silent for a second. The next in line gets its turn, and at `onGone`
 *   `useKeptWindow` tells the owner: `onAnimationEnd(false)`.
 * - refused: iOS has not shown a window that is coming. `DialogWindow` joins the line anew, each time after a longer wait.
 */

/** What windows stand on: the app, or the dialog around them. */
const Ground = createContext({ line: appWindows, isOpen: true });

/**
 * The app's only modal window. iOS refuses a second one beside the first and leaves an empty view that takes all
 * touches, so each waits until the one before has gone; one that is drawn inside another shows over it. It has no
 * window while its screen is not in front, and keeps what it last showed while it closes.
 */
export function DialogWindow({ visible = true, lingers = false, onGone, ...props }: DialogWindowProps) {
  const { line, isOpen } = useContext(Ground);
  const isWanted = !useIsCovered(visible) && isOpen && visible;
  const [hasTurn, setHasTurn] = useState(false);
  /** One that is wanted again while its window goes joins the line anew. */
  const [dismissals, setDismissals] = useState(0);
  const isPresented = useRef(false);

  const isInLine = isWanted || hasTurn;
  useLayoutEffect(() => {
    if (!isInLine) return;
    const leave = line.join(() => setHasTurn(true));
    return () => {
      setHasTurn(false);
      if (isPresented.current && windowsTakeTime()) setTimeout(leave, REMOVAL_TIME);
      else leave();
    };
  }, [isInLine, line, dismissals]);

  const reportGone = useEvent(() => onGone?.());
  useLayoutEffect(() => {
    if (dismissals > 0) reportGone();
  }, [dismissals]);

  useLayoutEffect(() => {
    isPresented.current = hasTurn;
  }, [hasTurn]);

  const askAnew = () => {
    setHasTurn(false);
    setDismissals(dismissals + 1);
  };

  const [filledIn] = useState(() => new Map<string, unknown>());
  const refusals = useRef(0);
  useLayoutEffect(
    () => () => {
      filledIn.clear();
      refusals.current = 0;
    },
    [visible, filledIn],
  );

  const shown = useRef(props);
  if (visible) shown.current = props;
  if (!hasTurn) return null;
  return (
    <FilledIn value={filledIn}>
      <PresentedWindow
        {...shown.current}
        isWanted={isWanted}
        stays={isWanted || (lingers && isOpen)}
        onGone={() => {
          isPresented.current = false;
          askAnew();
        }}
        patience={refusals.current * 2 * REPORT_TIME}
        onRefused={() => {
          refusals.current += 1;
          askAnew();
        }}
      />
    </FilledIn>
  );
}

interface PresentedWindowProps extends DialogWindowProps {
  isWanted: boolean;
  stays: boolean;
  onGone: () => void;
  /** The system has not shown it, though nothing covers the app. */
  onRefused: () => void;
  /** Time before that is told, in ms: it grows, since each new window makes its content anew. */
  patience: number;
}

function PresentedWindow(props: PresentedWindowProps) {
  const { isWanted, stays, onOpen, onGone, onRefused, patience, ...window } = props;
  const { takesLateTaps, onRequestClose, onShow, style, children, ...modal } = window;
  const [line] = useState(createWindowLine);
  const [hasArrived, setArrived] = useState(!windowsTakeTime());
  const [isSilent, setSilent] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const isOpen = isWanted && !isLeaving;
  const ground = useMemo(() => ({ line, isOpen: isOpen && hasArrived }), [line, isOpen, hasArrived]);

  const reportOpen = useEvent(() => onOpen?.());
  useLayoutEffect(() => {
    if (!isOpen) return;
    reportOpen();
    coverLastTap();
    return () => coverLastTap();
  }, [isOpen]);

  useLayoutEffect(() => {
    if (hasArrived) return;
    const timer = setTimeout(() => setSilent(true), REPORT_TIME);
    return () => clearTimeout(timer);
  }, [hasArrived]);

  // iOS refuses a window while a page of the host comes, stands or goes, and the framework asks only once.
  const isAppInFront = useAppSelector(({ app }) => app.rnViewAppear);
  const isRefused = isSilent && !hasArrived && isOpen && isAppInFront;
  const refused = useEvent(onRefused);
  useLayoutEffect(() => {
    if (!isRefused) return;
    const timer = setTimeout(refused, patience);
    return () => clearTimeout(timer);
  }, [isRefused, patience]);

  // iOS may ignore the dismissal of a window that is still coming, and the framework never asks again.
  const mayLeave = !stays && (hasArrived || isSilent);
  // Those over it go first: asked to dismiss a window that bears another, iOS dismisses only the upper one.
  useLayoutEffect(() => (mayLeave ? line.join(() => setLeaving(true)) : undefined), [mayLeave, line]);

  const gone = useEvent(onGone);
  useLayoutEffect(() => {
    if (!isLeaving) return;
    if (!windowsTakeTime()) return gone();
    const timer = setTimeout(gone, REPORT_TIME);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  // A second tap on a dialog that is leaving would send or pay again.
  const isShut = !isOpen && !takesLateTaps;
  return (
    <Modal
      transparent
      statusBarTranslucent
      // Where the app ends above Android's navigation bar, a sheet's last row would lie under it.
      navigationBarTranslucent={BOTTOM_PADDING > 0}
      {...modal}
      visible={!isLeaving}
      onShow={(event) => {
        setArrived(true);
        onShow?.(event);
      }}
      onDismiss={gone}
      onRequestClose={() => isOpen && onRequestClose?.()}
    >
      <View
        pointerEvents={isShut ? 'box-only' : 'auto'}
        // A busy phone has aimed the second tap before it learns that the window is shut.
        onStartShouldSetResponderCapture={(event) => {
          setArrived(true);
          return noteTap(event) || isShut;
        }}
        style={[StyleSheet.absoluteFill, style]}
      >
        <Ground value={ground}>{children}</Ground>
        {/* In a browser "box-none" further down would let taps in again, and a plain view lets them through to the owner. */}
        {isShut ? (
          <Pressable accessible={false} pointerEvents="auto" style={StyleSheet.absoluteFill} />
        ) : null}
        <TapCover />
      </View>
    </Modal>
  );
}
