/*
 * Turns a command name and its data into an action of the lobby. `createOnClick` builds one table
 * from handwritten entries, the game entrances and the detail types; the `onClick` it returns
 * looks the name up, narrows the data to a record or null, and runs the entry through `press`.
 * Entries dispatch requests, navigate, or call back into the given `Lobby`. Some call `onClick`
 * again with another name, which sends that command through its own lookup and `press` key.
 */
import { push } from '@/actions/navigation';
import type { ServerRecord } from '@/platform/hostTypes';
import type { AppStore } from '@/store/configureStore';
import { openServicePage } from '@/support/common/openServicePage';
import { toast } from '@/support/common/toast';
import { press } from '@/utils/press';
import { isRecord, textOf } from '@/utils/values';
import type { DetailType } from '../detail/XiuXianActionModal';
import {
  addFellowAsFriend,
  enterGameRoom,
  type FellowStatus,
  getFellowStatus,
  openGame,
  saveNotice,
  updateXiuXianAchievement,
} from '../state/requests';
import { openSystemChat, type SystemChat } from '../state/systemChat';

/** The news name commands too, so any text may come, with any data. */
export type OnClick = (source: string, data?: object | null) => void;

export interface Lobby {
  close(): void;
  showDetail(type: DetailType, data?: ServerRecord | null): void;
  showFellowStatus(id: string, status: FellowStatus): void;
  showClip(isNew: boolean): void;
}

const gameEntrances = [
  'clan_enter',
  'rank_enter',
  'main_enter',
  'war_enter',
  'entrance_war_enter',
  'clan_zhanli_rank_enter',
  'war_reward_enter',
];

const details: DetailType[] = ['refiner_info', 'gongfa_info', 'reward_description', 'war_city_detail'];

function openRules(reader: 'chengyuan' | 'zongzhu'): void {
  openServicePage(`/hl/activity/xianyuzhengfeng_rule_${reader}?hideBack=true&show_close=1`);
}

/** The one entry for all that is tapped in the lobby; each command has its own guard against double taps. */
export function createOnClick({ dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>, lobby: Lobby) {
  const commands: Record<string, (data?: ServerRecord | null) => unknown> = {
    go_back_enter: () => lobby.close(),
    message_enter: (chat) => chat?.id && dispatch(openSystemChat(chat as ServerRecord & SystemChat)),
    room_enter: (room) => dispatch(enterGameRoom(room ?? {})),
    xianyou(player) {
      if (!player?.id) return;
      // The request takes `showFellowStatus` as its callback, so the detail opens without waiting
      // for the answer.
      dispatch(getFellowStatus(textOf(player.id), lobby.showFellowStatus));
      lobby.showDetail('xianyou', player);
    },
    chengjiu(player) {
      dispatch(updateXiuXianAchievement());
      lobby.showDetail('chengjiu', player);
    },
    add_friend: (fellow) => fellow?.user_id && dispatch(addFellowAsFriend(textOf(fellow.user_id))),
    // Unwraps the player and copies `avatar` to `image`: `{ raw_data: { id: 7, avatar: 'a' } }`
    // reaches `xianyou` as `{ id: 7, avatar: 'a', image: 'a' }`.
    player_info: (value) =>
      isRecord(value?.raw_data) && onClick('xianyou', { ...value.raw_data, image: value.raw_data.avatar }),
    video_enter: (clip) => lobby.showClip(Boolean(clip?.hasNewVideo)),
    audience_world: () => push('WorldBattleRooms'),
    apply() {
      if (getState().xiuxian.worldBattleInfo?.is_master) onClick('entrance_war_enter');
      else toast('只有宗主可代表宗门报名');
    },
    war_game_intro: () => openRules('chengyuan'),
    war_game_intro_master: () => openRules('zongzhu'),
    save_notice(editor) {
      // The annotation checks nothing at run time, hence the test of `close` below. With text,
      // `close` is handed on to the request; an empty notice is not sent, and the editor is closed
      // here after the toast.
      const { editingNotice, close }: { editingNotice?: string; close?: () => void } = editor ?? {};
      if (typeof close !== 'function') return;
      if (editingNotice) return dispatch(saveNotice(editingNotice, close));
      toast('公告内容不能为空');
      close();
    },
  };
  for (const source of gameEntrances) commands[source] = () => dispatch(openGame(source));
  for (const type of details) commands[type] = (data) => data && lobby.showDetail(type, data);

  const onClick: OnClick = (source, data) => {
    // `Object.hasOwn` keeps inherited names out: the text 'toString' would otherwise find a
    // function on the object's prototype. The key holds the name, so `apply` and the
    // `entrance_war_enter` it calls are pressed under different keys.
    if (Object.hasOwn(commands, source))
      press(`XiuXianHome_${source}`, () => commands[source]?.(isRecord(data) ? data : null));
  };
  return onClick;
}
