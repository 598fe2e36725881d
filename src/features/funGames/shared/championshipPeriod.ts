import { twoDigits } from '@/core/utils/dateUtils';

export interface ChampionshipPeriod {
  localDailyStarTime: Date;
  localDailyEndTime: Date;
  now: Date;
  /** Such as "8:30". */
  strStarTime: string;
  strEndTime: string;
}

interface DailyHours {
  start_time?: string;
  end_time?: string;
}

const SERVER_OFFSET = 8 * 60;

function hoursOf(config: DailyHours | null | undefined) {
  const start = Number.parseInt(config?.start_time ?? '', 10);
  const end = Number.parseInt(config?.end_time ?? '', 10);
  return Number.isNaN(start) || Number.isNaN(end) ? undefined : { start, end };
}

const clockText = (time: Date) => `${time.getHours()}:${twoDigits(time.getMinutes())}`;

/** Today's hours of a championship in the device's time zone. The server names them in UTC+8; its minutes don't count. */
export function getChampionshipPeriod(
  config: DailyHours | null | undefined,
  now = new Date(),
): ChampionshipPeriod | undefined {
  const hours = hoursOf(config);
  if (!hours) return undefined;

  const local = (hour: number) => {
    const time = new Date(now);
    time.setHours(hour, -now.getTimezoneOffset() - SERVER_OFFSET, 0, 0);
    return time;
  };
  const [localDailyStarTime, localDailyEndTime] = [local(hours.start), local(hours.end)];
  return {
    localDailyStarTime,
    localDailyEndTime,
    now,
    strStarTime: clockText(localDailyStarTime),
    strEndTime: clockText(localDailyEndTime),
  };
}

const HOUR = 3600;

/** Whether the daily hours, both ends included, hold this moment. Asked in UTC+8, so the device's date plays no part. */
export function isChampionshipOpen(config: DailyHours | null | undefined, now = Date.now()): boolean {
  const hours = hoursOf(config);
  if (!hours) return true;
  const second = (Math.floor(now / 1000) + SERVER_OFFSET * 60) % (24 * HOUR);
  const [hasStarted, isNotOver] = [second >= hours.start * HOUR, second <= hours.end * HOUR];
  return hours.end < hours.start ? hasStarted || isNotOver : hasStarted && isNotOver;
}
