import type { Map as ImmutableMap } from 'immutable';
import { legacyActionTypes } from '@/constants/actionTypes';
import type { ActionOf } from '@/core/store/types';
import type { Viewer } from './postChanges';

/** The signed-in user as the square and the common lists know it: the author of comments written here. */
export interface ViewerFields {
  userId: string;
  userName: string;
  userImage: string;
}

export const viewerStart: ViewerFields = { userId: '', userName: '', userImage: '' };

export const viewerOf = (state: { get: (key: keyof ViewerFields) => string }): Viewer => ({
  id: state.get('userId'),
  name: state.get('userName'),
  image: state.get('userImage'),
});

export type UserAction = ActionOf<
  typeof legacyActionTypes.USER_INFO | typeof legacyActionTypes.UPDATE_USER_INFO
>;

/** An answer may lack fields of the user: what is known stays. */
function takeUser<State extends ImmutableMap<string, unknown>>(state: State, { data }: UserAction): State {
  const known = Object.entries({ userId: data?.id, userName: data?.name, userImage: data?.image });
  return state.withMutations((next) => {
    for (const [field, value] of known) if (value) next.set(field, value);
  });
}

/** For slices that only tell the user's own posts from others'. */
function takeUserId<State extends { set(field: 'userId', id: string): State }>(
  state: State,
  { data }: UserAction,
): State {
  return data?.id ? state.set('userId', data.id) : state;
}

export const viewerIdUpdates = {
  [legacyActionTypes.USER_INFO]: takeUserId,
  [legacyActionTypes.UPDATE_USER_INFO]: takeUserId,
};

export const viewerUpdates = {
  [legacyActionTypes.USER_INFO]: takeUser,
  [legacyActionTypes.UPDATE_USER_INFO]: takeUser,
};
