import { useState } from 'react';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import type { CallApiOptions } from '@/core/api/callApi';
import { DB } from '@/core/storage';
import { whenIdle } from '@/core/utils/whenIdle';
import { useMount } from '@/ui/hooks/useMount';
import { usePaging } from '@/ui/list/usePaging';
import { hasTopic, readTopics, type Topic } from '../writing/topics';

const HISTORY_LENGTH = 6;

const useList = (request: CallApiOptions) =>
  usePaging({ auto: false, first: () => ({ ...request, method: 'GET', noRepeat: true }) });

/** Loads the hot and the official topics into the store, and keeps those picked on this device. */
export function useOfferedTopics() {
  const lists = [
    useList({ api: apiPaths.API_FEED_SUBJECT_LIST_HOT, success: actionType.UPDATE_HOT_SUBJECT_LIST }),
    useList({
      api: apiPaths.API_FEED_SUBJECT_LIST_OFFICIAL,
      success: actionType.UPDATE_OFFICIAL_SUBJECT_LIST,
    }),
  ];
  const [history, setHistory] = useState<Topic[]>([]);

  useMount(() =>
    whenIdle(() => {
      DB.get(storageKeys.HISTORY_HASHTAGS).then(
        (stored) => setHistory(readTopics(stored)),
        () => {},
      );
      for (const list of lists) list.reload();
    }),
  );

  const remember = (topic: Topic) => {
    if (hasTopic(history, topic)) return;
    const next = [topic, ...history].slice(0, HISTORY_LENGTH);
    whenIdle(() => {
      setHistory(next);
      DB.put(storageKeys.HISTORY_HASHTAGS, next).catch(() => {});
    });
  };
  return {
    history,
    remember,
    isLoading: lists.some((list) => list.loading),
    hasFailed: lists.some((list) => list.failed),
    retry: () => {
      for (const list of lists) if (list.failed) list.retry();
    },
  };
}

export type OfferedTopics = ReturnType<typeof useOfferedTopics>;
