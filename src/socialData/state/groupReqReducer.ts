import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import { dateFrom } from '../values';

export interface GroupReqFields {
  id: string;
  name: string;
  sex: string;
  image: string;
  message_type: string;
  message: string;
  time: Date | null;
  unreadNumber: number;
  /** Only administrators of a family see the entry. */
  visible: boolean;
}

/** The entry of the message list for requests to join the user's family. */
export const GroupReq = Record<GroupReqFields>(
  {
    id: '',
    name: '',
    sex: '0',
    image: '',
    message_type: '',
    message: '',
    time: null,
    unreadNumber: 0,
    visible: false,
  },
  'GroupReq',
);

const GroupReqState = Record<{ groupReq: RecordOf<GroupReqFields> }>(
  { groupReq: GroupReq() },
  'GroupReqState',
);

export type GroupReqState = ReturnType<typeof GroupReqState>;

/** The server's count for a user who may not see the requests. */
const NO_ADMINISTRATOR = -1;

export const groupReqReducer = createReducer<GroupReqState>(GroupReqState(), {
  [actionType.GET_GROUP_REQ]: (state, { response }) => {
    const data = response?.data;
    if (!data) return state;
    const visible = data.count !== NO_ADMINISTRATOR;
    return state.set(
      'groupReq',
      GroupReq({ visible, unreadNumber: visible ? (data.count ?? 0) : 0, time: dateFrom(data.lastReqTime) }),
    );
  },
  [actionType.READ_GROUP_REQ]: (state) =>
    state.set('groupReq', state.groupReq.merge({ unreadNumber: 0, visible: true })),
  /** The user has left the family. */
  [legacyActionTypes.DELETE_FAMILY_CHAT_DATA]: () => GroupReqState(),
  [actionType.USER_LOGOUT]: () => GroupReqState(),
});
