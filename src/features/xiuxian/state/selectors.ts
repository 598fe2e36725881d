import type { RootState } from '@/core/store/types';

export const isEraRunning = ({ xiuxian }: RootState): boolean =>
  xiuxian.eraInfo?.is_era_ended === false || xiuxian.eraInfo?.is_era_ended === 0;

export const eraHasClip = ({ xiuxian }: RootState): boolean => Boolean(xiuxian.eraInfo?.has_video);

/** The world battle is shown only while the era runs. */
export const runningBattle = (state: RootState) =>
  isEraRunning(state) ? state.xiuxian.worldBattleInfo : null;

/** The account that writes the game's messages. */
export function systemAccountId({ checkRegisterReducer }: RootState): string | undefined {
  const roles = checkRegisterReducer.data?.system_message_roles;
  return Array.isArray(roles) ? roles.find((role) => role?.role_type === 'xiuxian')?.id : undefined;
}
