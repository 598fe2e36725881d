/*
 * Describes the two kinds of picture as data: what to ask the server for, which action stores the
 * answer and where in the state to read the result. Code that is handed a `PictureKind` can load,
 * show and remove pictures without knowing which kind it has. The selectors read the `aiAvator`
 * state, which the reducer fills on the same action types.
 */
import type { List } from 'immutable';
import { newActionTypes } from '@/constants/actionTypes';
import type { SuccessType } from '@/core/store/actions';
import type { RootState } from '@/core/store/types';
import { removeAiAvators, removeAiCpAvators } from '@/socialData/state/userActions';
import type { AIAvatorConfig, AIAvatorStyle, AiAvator } from './AiAvator';
import type { PictureListAction, PictureType } from './pictureAnswers';

/**
 * `success` and `rowsOf` belong together: `rowsOf` must read the list that the reducer fills on
 * that action type, or an answer would be stored and not shown.
 */
export interface PictureList {
  action: PictureListAction;
  success: SuccessType<'/activity/operator#ai_list'>;
  rowsOf(state: RootState): List<AiAvator>;
  /** Where the last page began. Left out for a list that comes whole. */
  pageOf?(state: RootState): { skip: number; limit: number; isLast: boolean };
}

/** What sets avatars and couple photos apart in the store and at the server. */
export interface PictureKind {
  type: PictureType;
  takesConfig: SuccessType<'/activity/operator#ai_config'>;
  configOf(state: RootState): AIAvatorConfig;
  stylesOf(state: RootState): List<AIAvatorStyle>;
  gallery: PictureList;
  history: PictureList;
  remove: typeof removeAiAvators | typeof removeAiCpAvators;
}

export const avatars: PictureKind = {
  type: 'activity_ai_avatar',
  takesConfig: newActionTypes.UPDATE_AI_AVATAR_CONFIG,
  configOf: ({ aiAvator }) => aiAvator.aiAvatorConfig,
  stylesOf: ({ aiAvator }) => aiAvator.aiAvatorStyleList,
  gallery: {
    action: 'get_all_avatars',
    success: newActionTypes.UPDATE_AI_AVATAR_LIST,
    rowsOf: ({ aiAvator }) => aiAvator.aiAvatorList,
    // Builds a new object at each call, so compare its fields and not the object. The next page
    // starts at `skip` + `limit`; `skip` can be negative after a removal, as in -2 + 30 = 28.
    pageOf: ({ aiAvator }) => ({
      skip: aiAvator.aiAvatorListSkip,
      limit: aiAvator.aiAvatorListLimit,
      isLast: aiAvator.noMoreAiAvator,
    }),
  },
  history: {
    action: 'get_generate_history',
    success: newActionTypes.UPDATE_AI_AVATAR_GENERATE_HISTORY,
    rowsOf: ({ aiAvator }) => aiAvator.generateHistory,
    pageOf: ({ aiAvator }) => ({
      skip: aiAvator.generateHistorySkip,
      limit: aiAvator.generateHistoryLimit,
      isLast: aiAvator.noMoreGenerateHistory,
    }),
  },
  remove: removeAiAvators,
};

/**
 * The gallery has no `pageOf`, because the reducer replaces that list with each answer. The
 * history does come in pages.
 */
export const couplePhotos: PictureKind = {
  type: 'activity_ai_cp_avatar',
  takesConfig: newActionTypes.UPDATE_AI_CP_AVATAR_CONFIG,
  configOf: ({ aiAvator }) => aiAvator.aiCpAvatorConfig,
  stylesOf: ({ aiAvator }) => aiAvator.aiCpAvatorStyleList,
  gallery: {
    action: 'get_all_avatars',
    success: newActionTypes.UPDATE_AI_CP_AVATAR_LIST,
    // These rows also have `url` and `defaultUrl` filled in; those of the history do not.
    rowsOf: ({ aiAvator }) => aiAvator.aiCpAvatorList,
  },
  history: {
    action: 'get_generate_history',
    success: newActionTypes.UPDATE_AI_CP_AVATAR_GENERATE_HISTORY,
    rowsOf: ({ aiAvator }) => aiAvator.cpGenerateHistory,
    pageOf: ({ aiAvator }) => ({
      skip: aiAvator.cpGenerateHistorySkip,
      limit: aiAvator.cpGenerateHistoryLimit,
      isLast: aiAvator.noMoreCpGenerateHistory,
    }),
  },
  remove: removeAiCpAvators,
};

/** The couple photos that wait for the user's own photo. */
export const invitations: PictureList = {
  action: 'get_invite_list',
  success: newActionTypes.UPDATE_AI_CP_AVATOR_INVITE_LIST,
  // The server sends these under `orders`, and the reducer stores them as the same records as the
  // pictures.
  rowsOf: ({ aiAvator }) => aiAvator.aiCpAvatorInviteList,
};

/**
 * Any other status gives false, so "failed" and "timeout" count as not finished, just like
 * "waiting".
 */
export const isFinished = (order: AiAvator): boolean => order.generate_status === 'success';
