import { combineReducers } from 'redux';
import { rootReducer, startState } from '@/shell/store/configureStore';
import { slices } from '@/shell/store/slices';
import { type BenchRow, timeOf } from '../row';

const row: BenchRow = {
  name: 'an action through the whole store, nothing to do',
  goal: 'at most twice combineReducers over as many empty reducers',
  run() {
    const empty = combineReducers(
      Object.fromEntries(Object.keys(slices).map((key) => [key, (state = 0) => state])),
    );
    const emptyState = empty(undefined, { type: 'START' });
    const state = startState();
    const action = { type: 'NOTHING_TO_DO' };
    return {
      value: timeOf(() => rootReducer(state, action), 10000) * 1000,
      yardstick: timeOf(() => empty(emptyState, action), 10000) * 1000,
      unit: 'µs',
    };
  },
};
export default row;
