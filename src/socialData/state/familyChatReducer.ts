// @ts-nocheck: its actions and answers have no types yet

import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer, type Handler } from '@/core/store/createReducer';
import type { FamilyRow } from '../types';

export interface FamilyChatFields {
  /** The chat of the user's family; none outside a family or before its first message. */
  data: FamilyRow | null;
}

const FamilyChatState = Record<FamilyChatFields>({ data: null }, 'FamilyChatState');

export type FamilyChatState = RecordOf<FamilyChatFields>;

const show: Handler<FamilyChatState> = (state, { data }) => state.set('data', data ?? null);
const clear: Handler<FamilyChatState> = (state) => state.set('data', null);

export const familyChatReducer = createReducer<FamilyChatState>(FamilyChatState(), {
  [legacyActionTypes.GET_FAMILY_CHAT_DATA]: show,
  [legacyActionTypes.UPDATE_FAMILY_CHAT_DATA]: show,
  [legacyActionTypes.READ_FAMILY_CHAT_DATA]: show,
  [legacyActionTypes.DELETE_FAMILY_CHAT_DATA]: clear,
  [legacyActionTypes.REMOVE_FAMILY_CHAT_DATA]: clear,
  [actionType.USER_LOGOUT]: clear,
});
