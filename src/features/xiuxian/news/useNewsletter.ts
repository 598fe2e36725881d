import { useState } from 'react';
import { readRows } from '@/core/store/answers';
import { useAppStore } from '@/core/store/connect';
import { usePolling, useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { updateXiuXianNewsletter } from '../state/requests';
import { isEraRunning } from '../state/selectors';
import type { NewsRow } from '../state/xiuxianAnswers';
import type { NewsletterMessage } from './NewsQueue';

const INTERVAL = 60_000;

/** The latest news: asked for at each appearance and then once a minute, while the era runs. */
export function useNewsletter(): readonly NewsletterMessage[] {
  const { dispatch, getState } = useAppStore();
  const [gameLogs, setGameLogs] = useState<readonly NewsletterMessage[]>([]);
  const take = (infos?: NewsRow[]) => {
    const rows = readRows(infos);
    if (rows?.length) setGameLogs(rows.map((row) => ({ ...row, id: row.event_time })));
  };
  const ask = () => {
    if (isEraRunning(getState())) dispatch(updateXiuXianNewsletter(take));
  };
  useWhileVisible(ask);
  usePolling(ask, INTERVAL);
  return gameLogs;
}
