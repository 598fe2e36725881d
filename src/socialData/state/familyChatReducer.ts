/*
 * Holds the one row that stands for the user's family chat. Actions that carry a row replace it
 * whole, and deleting, removing or signing out empties it.
 */
import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import type { FamilyChatShown } from '../familyChatStore';
import type { FamilyRow } from '../types';

export interface FamilyChatFields {
  /** The chat of the user's family; none outside a family or before its first message. */
  data: FamilyRow | null;
}

const FamilyChatState = Record<FamilyChatFields>({ data: null }, 'FamilyChatState');

export type FamilyChatState = RecordOf<FamilyChatFields>;

/**
 * An action without a row stores null, never undefined, so readers have one empty value to test
 * for.
 */
const show = (state: FamilyChatState, { data }: FamilyChatShown) => state.set('data', data ?? null);
/**
 * The row is the only field, so clearing it also serves as the full reset at sign-out.
 */
const clear = (state: FamilyChatState) => state.set('data', null);

export const familyChatReducer = createReducer<FamilyChatState>(FamilyChatState(), {
  [legacyActionTypes.GET_FAMILY_CHAT_DATA]: show,
  [legacyActionTypes.UPDATE_FAMILY_CHAT_DATA]: show,
  [legacyActionTypes.READ_FAMILY_CHAT_DATA]: show,
  [legacyActionTypes.DELETE_FAMILY_CHAT_DATA]: clear,
  [legacyActionTypes.REMOVE_FAMILY_CHAT_DATA]: clear,
  [actionType.USER_LOGOUT]: clear,
});
