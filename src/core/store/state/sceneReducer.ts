import { createReducer } from '../createReducer';

/** Kept for the navigation framework's own use; no screen reads it. */
export const sceneReducer = createReducer<object>({}, {});
