import { fromJS, Map as ImmutableMap, type MapOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { LaunchProps } from '@/core/platform/hostTypes';
import { createReducer } from '../createReducer';

declare global {
  interface Actions {
    [actionType.UPDATE_APP_PROPS]: { payload: { props?: LaunchProps } };
  }
}

/** The launch properties, under the names that the host gives them, and the `solar_id` it reports later. */
type Props = Pick<LaunchProps, keyof LaunchProps> & { solar_id?: string; props?: unknown };
export type PropsState = MapOf<Props>;

export const propsReducer = createReducer<PropsState>(ImmutableMap<Props>({ props: ImmutableMap() }), {
  [actionType.UPDATE_UPDATE_SOLAR_ID]: (state, { payload }) =>
    payload?.solarId ? state.set('solar_id', payload.solarId) : state,
  [actionType.UPDATE_APP_PROPS]: (state, { payload }) =>
    payload?.props ? state.set('props', fromJS(payload.props)) : state,
});
