/*
 * Keeps the word categories of two games and the category chosen in each. A loaded answer goes to
 * the list of the game named in its request, and the two choice actions share one handler, made by
 * `choose` for each pair of fields. The chosen category is held twice, as a marked row in the list
 * and as a record beside it.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer } from '@/core/store/answers';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';
import type { Answered } from '@/core/store/types';
import type { WordGame } from './wordActions';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_VOCABULARY_CLASS_LIST]: {
      body: { type: WordGame };
      data: Partial<WordFields>[] | null;
    };
  }
  interface Actions {
    [actionType.UPDATE_WORDS]: Answered<typeof apiPaths.API_GET_VOCABULARY_CLASS_LIST>;
  }
}

export interface WordFields {
  title: string;
  type: string;
  /** sent as `classId` with the proposed words */
  _id: string;
  checked: boolean;
}

/** A category of words for a game. */
export const Word = Record<WordFields>({ title: '', type: '', _id: '', checked: false }, 'Word');
export type Word = RecordOf<WordFields>;

export interface WordsFields {
  wordsUndercover: List<Word>;
  /** the chosen category; without an `_id` there is none */
  selectUndercoverType: Word;
  wordsDraw: List<Word>;
  selectDrawType: Word;
}

const WordsState = Record<WordsFields>(
  { wordsUndercover: List(), selectUndercoverType: Word(), wordsDraw: List(), selectDrawType: Word() },
  'WordsState',
);
type WordsState = RecordOf<WordsFields>;

/**
 * With `a` marked and `classId` `b`, `a` loses its mark, `b` gets one in its old place, and the
 * marked `b` also becomes the choice.
 */
const choose =
  (
    listName: 'wordsUndercover' | 'wordsDraw',
    choiceName: 'selectUndercoverType' | 'selectDrawType',
  ): Handler<WordsState, typeof actionType.CHECK_WORD_UNDERCOVER | typeof actionType.CHECK_WORD_DRAW> =>
  (state, { payload }) => {
    const { classId = '', resetCheck = false } = payload ?? {};
    let words = state[listName];
    // Looking for the first mark is enough while at most one row has it. The old mark goes before
    // a new one is set, which keeps it so.
    const checked = words.findIndex((word) => word.checked);
    if (checked >= 0) words = words.update(checked, (word) => word!.set('checked', false));
    // This comes before the search, so the id plays no part in a reset. A blank `Word` has an
    // empty `_id`, which stands for no choice.
    if (resetCheck) return state.set(listName, words).set(choiceName, Word());
    const chosen = words.findIndex(({ _id }) => _id === classId);
    if (chosen < 0) return state.set(listName, words);
    // The same marked record goes into the list and the choice field, so the two agree.
    const choice = words.get(chosen)!.set('checked', true);
    return state.set(listName, words.set(chosen, choice)).set(choiceName, choice);
  };

/** The categories for which users propose words to two games, and the one chosen for each. */
export const wordsReducer = createReducer<WordsState>(WordsState(), {
  [actionType.UPDATE_WORDS]: (state, action) => {
    const { body, data } = readAnswer(action);
    const words = recordList(data, Word);
    // An answer without rows leaves the categories already held in place.
    if (words.size === 0) return state;
    // The rows do not decide where they go: the `type` sent with the request does.
    if (body.type === 'undercover') return state.set('wordsUndercover', words);
    return body.type === 'draw' ? state.set('wordsDraw', words) : state;
  },
  [actionType.CHECK_WORD_UNDERCOVER]: choose('wordsUndercover', 'selectUndercoverType'),
  [actionType.CHECK_WORD_DRAW]: choose('wordsDraw', 'selectDrawType'),
});
