// @ts-nocheck: its actions and answers have no types yet

import { useState } from 'react';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import { DB } from '@/core/storage';
import { whenIdle } from '@/core/utils/whenIdle';
import { useMount } from '@/ui/hooks/useMount';
import { usePaging } from '@/ui/list/usePaging';
import { hasTopic, readTopics, type Topic } from '../writing/topics';

declare global {
  interface Endpoints {
    [apiPaths.API_FEED_SUBJECT_LIST_HOT]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_FEED_SUBJECT_LIST_OFFICIAL]: { body: Todo; data: Todo; others: Todo };
  }
}

const HISTORY_LENGTH = 6;

const useList = (api: string, success: string) =>
  usePaging({ auto: false, first: () => ({ api, method: 'GET', noRepeat: true, success }) });

/** Loads the hot and the official topics into the store, and keeps those picked on this device. */
export function useOfferedTopics() {
  const lists = [
    useList(apiPaths.API_FEED_SUBJECT_LIST_HOT, actionType.UPDATE_HOT_SUBJECT_LIST),
    useList(apiPaths.API_FEED_SUBJECT_LIST_OFFICIAL, actionType.UPDATE_OFFICIAL_SUBJECT_LIST),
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
