import { openServicePage } from '@/core/host/openServicePage';
import { toast } from '@/core/host/toast';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { push } from '@/core/routing/navigation';
import type { AppStore } from '@/core/store/types';
import { press } from '@/core/utils/press';
import { isRecord, textOf } from '@/core/utils/values';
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

export type Command = keyof ReturnType<typeof createCommands>;

/** For the lobby's own buttons. */
export type OnClick = (source: Command, data?: object | null) => void;

export interface Lobby {
  close(): void;
  showDetail(type: DetailType, data?: ServerRecord | null): void;
  showFellowStatus(id: string, status: FellowStatus): void;
  showClip(isNew: boolean): void;
}

type Store = Pick<AppStore, 'dispatch' | 'getState'>;
type Run = (data: ServerRecord | null) => unknown;

function openRules(reader: 'chengyuan' | 'zongzhu'): void {
  openServicePage(`/hl/activity/xianyuzhengfeng_rule_${reader}?hideBack=true&show_close=1`);
}

/** The news name commands too, with any data: each checks what it is given. */
function createCommands(
  { dispatch, getState }: Store,
  lobby: Lobby,
  run: (source: 'xianyou' | 'entrance_war_enter', data?: object) => void,
) {
  const enterGame =
    (source: string): Run =>
    () =>
      dispatch(openGame(source));
  const showCard =
    (type: DetailType): Run =>
    (data) =>
      data && lobby.showDetail(type, data);
  return {
    clan_enter: enterGame('clan_enter'),
    rank_enter: enterGame('rank_enter'),
    main_enter: enterGame('main_enter'),
    war_enter: enterGame('war_enter'),
    entrance_war_enter: enterGame('entrance_war_enter'),
    clan_zhanli_rank_enter: enterGame('clan_zhanli_rank_enter'),
    war_reward_enter: enterGame('war_reward_enter'),
    refiner_info: showCard('refiner_info'),
    gongfa_info: showCard('gongfa_info'),
    reward_description: showCard('reward_description'),
    war_city_detail: showCard('war_city_detail'),
    go_back_enter: () => lobby.close(),
    message_enter: (chat) => chat?.id && dispatch(openSystemChat(chat as ServerRecord & SystemChat)),
    room_enter: (room) => dispatch(enterGameRoom(room ?? {})),
    xianyou(player) {
      if (!player?.id) return;
      dispatch(getFellowStatus(textOf(player.id), lobby.showFellowStatus));
      lobby.showDetail('xianyou', player);
    },
    chengjiu(player) {
      dispatch(updateXiuXianAchievement());
      lobby.showDetail('chengjiu', player);
    },
    add_friend: (fellow) => fellow?.user_id && dispatch(addFellowAsFriend(textOf(fellow.user_id))),
    player_info: (value) =>
      isRecord(value?.raw_data) && run('xianyou', { ...value.raw_data, image: value.raw_data.avatar }),
    video_enter: (clip) => lobby.showClip(Boolean(clip?.hasNewVideo)),
    audience_world: () => push('WorldBattleRooms'),
    apply() {
      if (getState().xiuxian.worldBattleInfo?.is_master) run('entrance_war_enter');
      else toast('只有宗主可代表宗门报名');
    },
    war_game_intro: () => openRules('chengyuan'),
    war_game_intro_master: () => openRules('zongzhu'),
    save_notice(editor) {
      const { editingNotice, close }: { editingNotice?: string; close?: () => void } = editor ?? {};
      if (typeof close !== 'function') return;
      if (editingNotice) return dispatch(saveNotice(editingNotice, close));
      toast('公告内容不能为空');
      close();
    },
  } satisfies Record<string, Run>;
}

/** All that is tapped in the lobby; each command has its own guard against double taps. */
export function createTaps(store: Store, lobby: Lobby) {
  const onClick: OnClick = (source, data) =>
    press(`XiuXianHome_${source}`, () => commands[source](isRecord(data) ? data : null));
  const commands = createCommands(store, lobby, onClick);
  const isCommand = (source: string): source is Command => Object.hasOwn(commands, source);

  /** A link in the news may name anything. */
  const onNewsLink = (source: string, data?: object | null) => {
    if (isCommand(source)) onClick(source, data);
  };
  return { onClick, onNewsLink };
}
