/*
 * Turns the server's account of the world battle into a few yes-or-no facts about the phase, and
 * those into the ordered list of buttons to show. Both functions work from `info` alone and read
 * neither the device's clock nor the store. Conditions are checked button by button, so several
 * can show together.
 */
import type { Command } from '../lobby/commands';
import type { WorldBattleInfo } from '../state/worldBattle';

/** Judged by the server's clock at its last answer: phases change with an answer, never between two. */
export function phasesOf(info: WorldBattleInfo) {
  // Without a server time, now is 0: neither window is open, and any positive `open_time` still
  // counts as ahead.
  const now = info.server_time || 0;
  // The start belongs to the window and the end doesn't: from 100 to 200, it holds at 100 and 199
  // but not at 200. A start of 0 means no window at all.
  const within = (start: number, end: number) => Boolean(start) && start <= now && now < end;
  return {
    joinWindow: within(info.start_join_time, info.join_end_time),
    battleWindow: within(info.open_time, info.battle_end_time),
    beforeOpening: now < info.open_time,
    participating: Boolean(info.joined && info.zongmen_id),
  };
}

export type BattleIcon = 'rules' | 'reward' | 'watch' | 'apply' | 'power' | 'declare' | 'rally' | 'battle';

export interface BattleButton {
  label: string;
  icon: BattleIcon;
  command: Command;
  large?: boolean;
  /** The target of its countdown, for a button that has one. */
  until?: number;
}

/** The buttons of the current phase, from the top. */
export function battleButtons(info: WorldBattleInfo): BattleButton[] {
  const { joinWindow, battleWindow, beforeOpening, participating } = phasesOf(info);
  const fighting = participating && battleWindow;
  // A missing end becomes 0, which the countdown takes as no target.
  const urgent = (until: number) => ({ large: true, until: until || 0 });
  // The war buttons share one command and differ in label, icon and deadline.
  const war = (label: string, icon: BattleIcon, until: number): BattleButton => ({
    label,
    icon,
    command: 'war_enter',
    ...urgent(until),
  });
  const command = info.is_master ? 'war_game_intro_master' : 'war_game_intro';
  const rules: BattleButton = { label: '规则', icon: 'rules', command };
  // For someone outside the battle, the watch button takes over the large size and the countdown
  // that participants get on the battle button.
  const onlyWatches = info.red_dot_battle > 0 && !participating;

  // The filter keeps this order, so moving a row moves its button on the screen.
  const table: [shown: boolean, button: BattleButton][] = [
    [joinWindow, rules],
    [battleWindow && !info.joined, rules],
    [fighting, { label: '奖励', icon: 'reward', command: 'war_reward_enter' }],
    [
      battleWindow,
      {
        label: '观战',
        icon: 'watch',
        command: 'audience_world',
        ...(onlyWatches && urgent(info.today_battle_end_time)),
      },
    ],
    [
      info.red_dot_apply > 0,
      { label: '报名', icon: 'apply', command: 'apply', ...urgent(info.join_end_time) },
    ],
    [
      participating && beforeOpening,
      { label: '战力榜', icon: 'power', command: 'clan_zhanli_rank_enter', large: true },
    ],
    [
      fighting && info.is_master && info.red_dot_declare > 0,
      war('宣战', 'declare', info.declare_war_end_time),
    ],
    [fighting && info.red_dot_rally > 0, war('集结', 'rally', info.rally_end_time)],
    [fighting && info.red_dot_battle > 0, war('战斗', 'battle', info.today_battle_end_time)],
  ];
  return table.filter(([shown]) => shown).map(([, button]) => button);
}
