import { Constant } from '@/constants/constant';
import { isIOS } from '@/core/platform/system';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import type { RootState } from '@/core/store/types';
import { wornTheme } from '@/features/settings/state/wornTheme';

/** The games that iOS gets only when the server says so. */
export const showsMiniGames = (state: RootState): boolean => !isIOS() || isSwitchedOn(state, 'cnw_upgrade');

/** Decides the colours of texts. For pictures, the theme's record is enough. */
export const isThemed = (state: RootState): boolean =>
  state.appTheme.currentTheme !== Constant.THEME_NORMAL && wornTheme(state) !== undefined;

export type WorldBattleLabel = 'apply' | 'declare' | 'rally' | 'battle';

/** The label on the cultivation tile; that of a running battle goes for the rest of the day once it was seen. */
export function getWorldBattleRedDotType({ xiuxian }: RootState): WorldBattleLabel | undefined {
  const { worldBattleRedDot, battleLabelReadTime } = xiuxian;
  const label = (['apply', 'declare', 'rally', 'battle'] as const).find(
    (phase) => worldBattleRedDot?.[phase],
  );
  if (label !== 'battle' || !battleLabelReadTime) return label;
  return new Date(battleLabelReadTime).toDateString() === new Date().toDateString() ? undefined : label;
}
