import { tranlationText } from '@/core/language/tranlation';
import type { WorldBattleInfoFields } from '../state/worldBattle';

/** The cities that a sect holds, defends and attacks. */
export const citiesOf = (info: Partial<WorldBattleInfoFields>): { icon: number; count: string }[] =>
  [
    [require('@assets/img/xiuxian/city_1.png'), info.occupied_city_count],
    [require('@assets/img/xiuxian/city_2.png'), info.defending_city_count],
    [require('@assets/img/xiuxian/city_3.png'), info.attacking_city_count],
  ].map(([icon, count]) => ({ icon, count: tranlationText(`${count || 0}座`) }));
