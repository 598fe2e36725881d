import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import type { PageCounts } from '@/features/square/state/countedPages';
import type { ServerSubject } from '@/features/square/state/subjectAnswers';

declare global {
  interface Endpoints {
    [apiPaths.API_FEED_SUBJECT_LIST_NORMAL]: {
      body: { skip: number | null; limit: number };
      data: TopicPage | null;
    };
  }
  interface Actions {
    [actionType.UPDATE_TEST_LIST]: Answered<typeof apiPaths.API_FEED_SUBJECT_LIST_NORMAL>;
    [actionType.UPDATE_TEST_DATA_COUNT]: { payload: { id: string } };
  }
}

interface TopicPage extends PageCounts {
  datas?: (ServerSubject & { _id: string })[];
}

export interface TestListItemFields {
  created_at: unknown;
  desc: string | null;
  desc_short: string | null;
  name: string | null;
  posts: { count?: number } | null;
  recommend: unknown;
  sort: unknown;
  status: unknown;
  updated_at: unknown;
  img1_url: string;
  img2_url: string;
  id: string | null;
}

/** A topic of the feed. */
export const TestListItem = Record<TestListItemFields>(
  {
    created_at: null,
    desc: null,
    desc_short: null,
    name: null,
    posts: null,
    recommend: null,
    sort: null,
    status: null,
    updated_at: null,
    img1_url: '',
    img2_url: '',
    id: null,
  },
  'TestListItem',
);
export type TestListItem = RecordOf<TestListItemFields>;

export interface TestListFields {
  testItems: List<TestListItem>;
  skip: number | null;
  limit: number | null;
  noMoreData: boolean;
}

const TestListState = Record<TestListFields>(
  { testItems: List(), skip: null, limit: null, noMoreData: false },
  'TestListState',
);

/** A list for developers to try widgets with. */
export const testListReducer = createReducer<RecordOf<TestListFields>>(TestListState(), {
  [actionType.UPDATE_TEST_LIST]: (state, action) => {
    const { body, data } = readAnswer(action);
    const before = body.skip == null ? List<TestListItem>() : state.testItems;
    const topics = readRows(data?.datas);
    if (!data || !topics) return state.set('testItems', before);
    const testItems = before.concat(topics.map((topic) => TestListItem({ ...topic, id: topic._id })));
    const { skip = null, limit = null, total = 0 } = data;
    return state.merge({ testItems, skip, limit, noMoreData: !(total > testItems.size) });
  },
  [actionType.UPDATE_TEST_DATA_COUNT]: (state, { payload }) => {
    const index = state.testItems.findIndex(({ id }) => id === payload?.id);
    return index < 0
      ? state
      : state.setIn(['testItems', index, 'posts'], {
          count: (state.testItems.get(index)?.posts?.count ?? 0) + 1,
        });
  },
});
