import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { readAnswer, readRows } from '@/store/answers';
import { createReducer } from '@/store/createReducer';
import type { StoreAction } from '@/store/types';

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
function takePage(held: List<FamilySummary>, action: StoreAction) {
  const { body, data } = readAnswer(action);
  const before = body.skip == null ? List<FamilySummary>() : held;
  const families = readRows(data?.groups);
  if (!families) return { list: before };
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
      .filter(({ type }) => type === 'star_groups')
      .map(({ datas }): FamilySummary[] => readRows(datas) ?? []);
    return state.merge({
      groupCelebrityTopList: List(
        rankings.flatMap((families) =>
          families.slice(0, 3).map((family, ranking) => ({ ...family, ranking })),
        ),
      ),
      groupCelebrityList: List(rankings.flatMap((families) => families.slice(3))),
      groupCelebrityOtherList: List(sections.filter(({ type }) => type === 'star_users')),
    });
  },
});
