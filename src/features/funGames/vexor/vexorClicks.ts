/*
 * Turns the lobby's clicks into messages to the host: opening the hall, joining a team or entering
 * a room. Each goes through `onClick`, which names the click for `press`, so a repeated tap is
 * held back without blocking other buttons.
 */
import { analyticsEvents } from '@/constants/analyticsEvents';
import { enterRoom, sendMessage } from '@/core/host/rnToNativeUtils';
import { press } from '@/core/utils/press';
import type { VexorRow } from '../state/higGameState';

type ClickId = 'hall' | 'search' | 'join' | 'enter' | 'crowd' | 'confirm_crowd_enter';

export const VEXOR = 'Vexor';

/** Each kind of click has a guard of its own. */
export const onClick = (id: ClickId, action: () => void) => press(`VexorBattlePage-${id}`, action);

export const openHall = () =>
  onClick('hall', () =>
    sendMessage({
      action: 'ACTION_OPEN_HIG_GAME_HALL',
      params: { type: analyticsEvents.MODULE_VEXOR, name: VEXOR },
      type: 'RN_Native',
    }),
  );

export const joinTeam = ({ team_id, game_type }: VexorRow) =>
  onClick('join', () =>
    sendMessage({
      action: 'ACTION_OPEN_HIG_GAME_TEAM',
      params: { team_id: team_id ?? '', game_type: game_type ?? '', name: VEXOR },
      type: 'RN_Native',
    }),
  );

/**
 * Needs only a `room_id`, so it serves a row of the list as well as a number typed into the
 * search.
 */
export const enterBattle = ({ room_id }: Pick<VexorRow, 'room_id'>) =>
  onClick('enter', () => enterRoom({ room_id: room_id ?? '', room_password: '' }));
