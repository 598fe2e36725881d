/*
 * Creates the actions that record a chosen word category, one per game, so that each game's choice
 * travels under its own action type.
 */
import { actionCreator } from '@/actions/actionCreator';
import { actionType } from '@/constants/actionTypes';

/** `resetCheck` clears the choice, whatever the id. */
export interface WordChoice {
  classId: string;
  resetCheck?: boolean;
}

export const checkWordUndercover = (payload: WordChoice) =>
  actionCreator({ type: actionType.CHECK_WORD_UNDERCOVER, payload });

export const checkWordDraw = (payload: WordChoice) =>
  actionCreator({ type: actionType.CHECK_WORD_DRAW, payload });
