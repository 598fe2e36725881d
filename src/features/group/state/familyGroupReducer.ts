import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';

declare global {
  interface Endpoints {
    '/group/list/broadcast': { body: PageAsked; data: FamilyPage };
    '/group/list/random': { body: PageAsked; data: FamilyPage };
    [apiPaths.API_GET_GROUP_STAR_DATAS]: { body: PageAsked; data: (StarFamilies | StarUsers)[] };
  }
  interface Actions {
    [actionType.GET_GROUP_LIST_DATA]: Answered<'/group/list/broadcast'>;
    [actionType.GET_GROUP_ACTIVE_LIST_DATA]: Answered<'/group/list/random'>;
    [actionType.GET_GROUP_CELEBRITY_LIST_DATA]: Answered<typeof apiPaths.API_GET_GROUP_STAR_DATAS>;
  }
}

/** A first page skips null. */
type PageAsked = { limit: number; skip: number | null };

interface FamilyPage {
  groups?: FamilySummary[];
  total?: number;
  skip?: number;
  limit?: number;
}

/** A family as the lists of the server describe it. */
export interface FamilySummary {
  _id: string;
  /** the number that users see */
  gid: number | string;
  name: string;
  image?: string;
  level?: number;
  desc?: string;
  group_tag?: ReadonlyArray<{ img?: string }>;
  group_decor?: { group_avatar?: string; [field: string]: unknown } | null;
  /** the latest news of the family */
  broadcast?: {
    post?: {
      text?: string;
      /** "owner", "deputy", "elder", "elite" or "memeber" */
      poster_title?: string;
      poster_info?: { title_name?: string; name?: string };
    };
  } | null;
  active_point?: number;
  member_count?: number;
  own_name?: string;
  own_title_name?: string;
  members?: ReadonlyArray<{ name?: string }>;
  user_images?: ReadonlyArray<{ id: string; image?: string }>;
  /** 0, 1 or 2 for the three most famous families; not from the server */
  ranking?: number;
}

/** Famous families, in rank order. */
interface StarFamilies {
  type: 'star_groups';
  datas?: FamilySummary[];
}

/** Famous users, in rank order. */
export interface StarUsers {
  type: 'star_users';
  title?: string;
  datas?: ReadonlyArray<{ id?: string; image?: string; name?: string }>;
}

export interface FamilyGroupFields {
  /** families with their latest news, the pages fetched so far */
  groupList: List<FamilySummary>;
  /** as the server echoed them with the last page; the next one begins at their sum */
  skip: number | null;
  limit: number | null;
  noMoreData: boolean;
  groupActiveList: List<FamilySummary>;
  activeSkip: number | null;
  activeLimit: number | null;
  activeNoMoreData: boolean;
  groupCelebrityTopList: List<FamilySummary>;
  groupCelebrityList: List<FamilySummary>;
  groupCelebrityOtherList: List<StarUsers>;
}

const FamilyGroupState = Record<FamilyGroupFields>(
  {
    groupList: List(),
    skip: null,
    limit: null,
    noMoreData: false,
    groupActiveList: List(),
    activeSkip: null,
    activeLimit: null,
    activeNoMoreData: false,
    groupCelebrityTopList: List(),
    groupCelebrityList: List(),
    groupCelebrityOtherList: List(),
  },
  'FamilyGroupState',
);

/** Puts an answer's families after those held, or in their place for a first page, which skips nothing. */
function takePage(
  held: List<FamilySummary>,
  action: Answered<'/group/list/broadcast' | '/group/list/random'>,
) {
  const { body, data } = readAnswer(action);
  const before = body.skip == null ? List<FamilySummary>() : held;
  const families = readRows(data?.groups);
  if (!data || !families) return { list: before };
  const list = before.concat(families);
  const isEnd = families.length === 0 || list.size === data.total;
  return { list, paging: { skip: data.skip ?? null, limit: data.limit ?? null, isEnd } };
}

/** The family directory. It outlasts the sign-out: nothing in it is the user's own. */
export const familyGroupReducer = createReducer<RecordOf<FamilyGroupFields>>(FamilyGroupState(), {
  [actionType.GET_GROUP_LIST_DATA]: (state, action) => {
    const { list, paging } = takePage(state.groupList, action);
    const next = state.set('groupList', list);
    return paging ? next.merge({ skip: paging.skip, limit: paging.limit, noMoreData: paging.isEnd }) : next;
  },
  [actionType.GET_GROUP_ACTIVE_LIST_DATA]: (state, action) => {
    const { list, paging } = takePage(state.groupActiveList, action);
    const next = state.set('groupActiveList', list);
    return paging
      ? next.merge({ activeSkip: paging.skip, activeLimit: paging.limit, activeNoMoreData: paging.isEnd })
      : next;
  },
  [actionType.GET_GROUP_CELEBRITY_LIST_DATA]: (state, { response }) => {
    const sections = readRows(response?.data) ?? [];
    const rankings = sections
      .filter((section) => section.type === 'star_groups')
      .map(({ datas }) => readRows(datas) ?? []);
    return state.merge({
      groupCelebrityTopList: List(
        rankings.flatMap((families) =>
          families.slice(0, 3).map((family, ranking) => ({ ...family, ranking })),
        ),
      ),
      groupCelebrityList: List(rankings.flatMap((families) => families.slice(3))),
      groupCelebrityOtherList: List(sections.filter((section) => section.type === 'star_users')),
    });
  },
});
