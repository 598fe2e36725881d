export interface ChampionshipPeriod {
  localDailyStarTime: Date;
  localDailyEndTime: Date;
  now: Date;
  /** Such as "8:30". */
  strStarTime: string;
  strEndTime: string;
}

const SERVER_OFFSET = 8 * 60;

const clockText = (time: Date) => `${time.getHours()}:${String(time.getMinutes()).padStart(2, '0')}`;

/** Today's hours of a championship in the device's time zone. The server names them in UTC+8; its minutes don't count. */
export function getChampionshipPeriod(
  config: { start_time?: string; end_time?: string } | null | undefined,
  now = new Date(),
): ChampionshipPeriod | undefined {
  const start = Number.parseInt(config?.start_time ?? '', 10);
  const end = Number.parseInt(config?.end_time ?? '', 10);
  if (Number.isNaN(start) || Number.isNaN(end)) return undefined;

  const local = (hour: number) => {
    const time = new Date(now);
    time.setHours(hour, -now.getTimezoneOffset() - SERVER_OFFSET, 0, 0);
    return time;
  };
  const [localDailyStarTime, localDailyEndTime] = [local(start), local(end)];
  return {
    localDailyStarTime,
    localDailyEndTime,
    now,
    strStarTime: clockText(localDailyStarTime),
    strEndTime: clockText(localDailyEndTime),
  };
}
