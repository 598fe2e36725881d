/*
 * Supplies the topics that a writer can pick from. Two lists are requested into the store, while
 * the history of picks lives in local state with a copy in device storage. Both the reading and
 * the requests wait for an idle moment after mounting.
 */
import { useState } from 'react';
import { callApi } from '@/actions/callApi';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import { useMount } from '@/hooks/useMount';
import { useAppDispatch } from '@/store/connect';
import { DB } from '@/utils/storage';
import { whenIdle } from '@/utils/whenIdle';
import { hasTopic, readTopics, type Topic } from '../writing/topics';

const HISTORY_LENGTH = 6;

const getList = (api: string, success: string) => callApi({ api, method: 'GET', noRepeat: true, success });

/** Loads the hot and the official topics into the store, and keeps those picked on this device. */
export function useOfferedTopics() {
  const dispatch = useAppDispatch();
  const [history, setHistory] = useState<Topic[]>([]);

  useMount(() =>
    whenIdle(() => {
      // A failed read leaves the history empty.
      DB.get(storageKeys.HISTORY_HASHTAGS).then(
        (stored) => setHistory(readTopics(stored)),
        () => {},
      );
      dispatch(getList(apiPaths.API_FEED_SUBJECT_LIST_HOT, actionType.UPDATE_HOT_SUBJECT_LIST));
      dispatch(getList(apiPaths.API_FEED_SUBJECT_LIST_OFFICIAL, actionType.UPDATE_OFFICIAL_SUBJECT_LIST));
    }),
  );

  const remember = (topic: Topic) => {
    // A topic already in the history keeps its place and isn't moved to the front.
    if (hasTopic(history, topic)) return;
    // Newest first: with six topics kept, a seventh goes to the front and the last one drops out.
    const next = [topic, ...history].slice(0, HISTORY_LENGTH);
    whenIdle(() => {
      setHistory(next);
      DB.put(storageKeys.HISTORY_HASHTAGS, next).catch(() => {});
    });
  };
  return { history, remember };
}
