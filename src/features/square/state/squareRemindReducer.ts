/*
 * Keeps whom a post mentions, beside the user's friends and the results of a friend search. Being
 * chosen is recorded twice, as an entry in selectedRemindUserList and as the `selected` mark on
 * the friend, so taps and removals change both in one merge. Friends that load later are marked
 * from the choice already made, which lets the choice and the friends arrive in either order.
 * Logout empties all three lists.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import { changeAt, indexBy } from '@/core/store/listIndex';

export interface AtUserFields {
  id: string | null;
  image: string | null;
  name: string | null;
  room_id: string | null;
  sex: number | null;
  signature: string | null;
  status: string | null;
  uid: string | number | null;
  selected: boolean | null;
}

/** A user who can be mentioned in a post. */
export const AtUser = Record<AtUserFields>(
  {
    id: null,
    image: null,
    name: '',
    room_id: null,
    sex: 1,
    signature: '',
    status: 'null',
    uid: '',
    selected: null,
  },
  'AtUser',
);
export type AtUser = RecordOf<AtUserFields>;

/** A friend or a mentioned user, with whatever is known of them. */
export type GivenUser = Partial<AtUserFields>;

/** Lists come from the device, from the server and from posts: an array, or a List of records. */
export type Users = readonly GivenUser[] | List<AtUser> | null;

export interface SquareRemindFields {
  /** the user's friends; those chosen are marked */
  remindUserList: List<AtUser>;
  /**
   * Marked when the results arrive; a tap afterwards changes the other two lists and not this one.
   */
  searchUserList: List<AtUser>;
  /** who is mentioned, in the order of choosing */
  selectedRemindUserList: List<AtUser>;
}

const SquareRemind = Record<SquareRemindFields>(
  { remindUserList: List(), searchUserList: List(), selectedRemindUserList: List() },
  'SquareRemind',
);
export type SquareRemindState = RecordOf<SquareRemindFields>;
const start = SquareRemind();

/**
 * Gives an array of positions, as an id may stand in a list more than once; the functions here use
 * the first.
 */
const positionsById = indexBy<AtUser>(({ id }) => id);

function usersOf(params?: Users): GivenUser[] {
  // Null, undefined and anything that is neither an array nor a List count as no users.
  const users = Array.isArray(params) ? params : List.isList(params) ? params.toArray() : [];
  // Drops empty entries, on which the destructuring in atUser and markAll would throw.
  return users.filter(Boolean);
}

const atUser = (user: GivenUser, selected: boolean): AtUser => {
  const { id, image, name, room_id, sex, signature, status, uid } = user;
  // A field that is undefined reads as the record's default, so a user without a name gets ''; a
  // null stays null. The `selected` argument replaces any mark the user came with.
  return AtUser({ id, image, name, room_id, sex, signature, status, uid, selected });
};

/**
 * Marks the first friend with this id. For someone who is not a friend there is no position, so
 * there is nothing to change.
 */
const mark = (friends: List<AtUser>, id: unknown, selected: boolean) =>
  changeAt(friends, positionsById(friends, id).slice(0, 1), (friend) => friend.set('selected', selected));

/**
 * Returns the very same list when the id is not in it; the handler for removal relies on that.
 */
const without = (users: List<AtUser>, id: unknown) => {
  const [position] = positionsById(users, id);
  return position === undefined ? users : users.delete(position);
};

/** An empty list changes nothing. */
const takeFriends =
  (field: 'remindUserList' | 'searchUserList') =>
  (state: SquareRemindState, { payload }: { payload: { params?: Users } }): SquareRemindState => {
    const friends = usersOf(payload?.params);
    if (friends.length === 0) return state;
    const chosen = new Set(state.selectedRemindUserList.map(({ id }) => id));
    // A record without an id holds null, so an undefined id is turned into null before it is
    // looked up.
    return state.set(field, List(friends.map((friend) => atUser(friend, chosen.has(friend.id ?? null)))));
  };

/**
 * Toggles one friend: newly chosen, they go to the end of the selection; tapped again, they leave
 * it. Without a friend at that position nothing changes.
 */
function tapFriend(state: SquareRemindState, position: number | undefined): SquareRemindState {
  // A negative position has to be caught here, because List.get(-1) would give the last friend.
  const friend = position === undefined || position < 0 ? undefined : state.remindUserList.get(position);
  if (position === undefined || !friend) return state;
  const tapped = friend.set('selected', !friend.selected);
  const chosen = state.selectedRemindUserList;
  // Both lists change in one merge, so no state exists in which mark and selection disagree about
  // the tapped friend.
  return state.merge({
    remindUserList: changeAt(state.remindUserList, [position], () => tapped),
    selectedRemindUserList: tapped.selected ? chosen.push(tapped) : without(chosen, friend.id),
  });
}

function markAll(friends: List<AtUser>, users: Iterable<GivenUser>, selected: boolean) {
  let next = friends;
  // Each round works on the list that the round before returned; ids that belong to no friend
  // leave it unchanged.
  for (const { id } of users) next = mark(next, id, selected);
  return next;
}

/** The mentions of a post. */
export const squareRemindReducer = createReducer<SquareRemindState>(start, {
  [actionType.UPDATE_SQUARE_FRIEND_LIST]: takeFriends('remindUserList'),
  [actionType.UPDATE_SEARCH_REMIND_FRIEND_LIST]: takeFriends('searchUserList'),
  // Needed as an action of its own, since takeFriends ignores an empty list and so cannot empty
  // the results.
  [actionType.CLEAR_SEARCH_REMIND_FRIEND_LIST]: (state) =>
    state.update('searchUserList', (users) => users.clear()),

  [actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST]: (state, { payload }) =>
    tapFriend(state, payload?.index),
  // The search result is looked up by id among the friends, because its position in the results
  // says nothing about remindUserList. A user who is not among the loaded friends gives undefined,
  // and the tap has no effect.
  [actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST_FROMSEARCH]: (state, { payload }) =>
    tapFriend(state, positionsById(state.remindUserList, payload?.item?.id)[0]),
  [actionType.REMOVE_SQUARE_REMIND_SELECTED_USER]: (state, { payload }) => {
    const id = payload?.item?.id;
    const selectedRemindUserList = without(state.selectedRemindUserList, id);
    // The same list means that the user was not chosen, so there is no mark to take off either.
    if (selectedRemindUserList === state.selectedRemindUserList) return state;
    return state.merge({ selectedRemindUserList, remindUserList: mark(state.remindUserList, id, false) });
  },

  [actionType.INIT_SQUARE_REMIND_USER_SELECTED_LIST]: (state, { payload }) => {
    const users = usersOf(payload?.params);
    if (users.length === 0) return state;
    // Replaces the whole choice but leaves the marks in remindUserList; a friend list that arrives
    // afterwards gets its marks from here.
    return state.set('selectedRemindUserList', List(users.map((user) => atUser(user, true))));
  },
  /** Unlike the action above, this one also takes over that a post mentions nobody. */
  [actionType.UPDATE_MOMENT_REMIND_LIST]: (state, { payload }) => {
    const users = usersOf(payload?.params);
    return state.merge({
      selectedRemindUserList: List(users.map((user) => atUser(user, true))),
      remindUserList: markAll(state.remindUserList, users, true),
    });
  },
  [actionType.CLEAR_SQUARE_REMIND_SELECTED_USER]: (state) => {
    const { remindUserList, selectedRemindUserList } = state;
    if (remindUserList.isEmpty() || selectedRemindUserList.isEmpty()) return state;
    // The marks are taken off by going through the old selection, which is still at hand in the
    // constant while the merge empties the field.
    return state.merge({
      remindUserList: markAll(remindUserList, selectedRemindUserList, false),
      selectedRemindUserList: List(),
    });
  },

  /** The next account has other friends. */
  [actionType.USER_LOGOUT]: () => start,
});
