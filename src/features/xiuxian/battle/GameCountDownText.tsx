import { useLayoutEffect, useRef, useState } from 'react';
import { Text, type TextProps } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { formatCountDown } from '@/core/utils/timeFormat';
import { useEvent } from '@/ui/hooks/useEvent';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import { updateXiuXianInfo } from '../state/requests';

interface GameCountDownTextProps extends TextProps {
  /** Both on the server's clock, in milliseconds; 0 for none. */
  targetTime?: number;
  serverTime?: number;
  /** The device's clock when the server's read `serverTime`. */
  receivedAt: number;
  /** In front of the time. */
  displayText?: string;
  onEnd?: () => void;
}

const OVER = formatCountDown(0);

/** Counts down by the server's clock, whatever the device's says. It rests while its screen isn't visible. */
export function GameCountDownText(props: GameCountDownTextProps) {
  const { targetTime = 0, serverTime = 0, receivedAt, displayText = '', onEnd, ...text } = props;
  const [shown, setShown] = useState(OVER);
  const isVisible = useScreenVisible();
  const end = useEvent(() => onEnd?.());
  const endedCount = useRef('');

  useLayoutEffect(() => {
    if (!targetTime || !serverTime || serverTime > targetTime) return setShown(OVER);
    if (!isVisible) return;
    const count = `${serverTime}-${targetTime}`;
    const tick = () => {
      const remaining = targetTime - (serverTime + Date.now() - receivedAt);
      setShown(formatCountDown(remaining));
      if (remaining > 0) return;
      clearInterval(timer);
      if (endedCount.current === count) return;
      endedCount.current = count;
      end();
    };
    const timer = setInterval(tick, 1000);
    tick();
    return () => clearInterval(timer);
  }, [targetTime, serverTime, receivedAt, isVisible]);

  return (
    <Text numberOfLines={1} {...text}>
      {displayText + shown}
    </Text>
  );
}

/** A countdown of the world battle: its end asks for the next phase. */
export function BattleCountDown(props: Pick<GameCountDownTextProps, 'targetTime' | 'displayText' | 'style'>) {
  const dispatch = useAppDispatch();
  const serverTime = useAppSelector(({ xiuxian }) => xiuxian.worldBattleInfo?.server_time);
  const receivedAt = useAppSelector(({ xiuxian }) => xiuxian.worldBattleReceivedAt);
  const onEnd = () => dispatch(updateXiuXianInfo());
  return <GameCountDownText {...props} serverTime={serverTime} receivedAt={receivedAt} onEnd={onEnd} />;
}
