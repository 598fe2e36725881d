import { Record, type RecordOf } from 'immutable';
import { legacyActionTypes } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import { isSameValue } from '@/core/utils/isSameValue';
import { type AudioRoomType, setAudioTypes } from '@/core/utils/roomTypes';
import { readRows } from '../answers';
import { createReducer } from '../createReducer';
import type { AppConfig, AudioConfig, AudioMainTab, ShownAudioRoomType } from './appConfig';
import { audioMainTabs, audioRoomTypes, fallbackAudioTypes } from './audioTypeDefaults';

export interface CheckRegisterFields {
  theme: string;
  /** The app's own feedback conversation is in use; once on, it stays on. */
  useFeedbackSystem: boolean;
  data: AppConfig | null;
  audioConfig: AudioConfig | null;
  audioRoomTypes: readonly ShownAudioRoomType[];
  audioMainTabs: readonly AudioMainTab[];
  /** Accounts whose conversations are the system's: a tap on their picture opens the chat. */
  systemMessageRoles: ReadonlyArray<{ id: string }>;
  /** Why the configuration could not be loaded the last time it failed. */
  code: number | undefined;
}

export type CheckRegisterState = RecordOf<CheckRegisterFields>;

const customerService = [{ id: Constant.CUSTOMER_ID }];

const CheckRegisterState = Record<CheckRegisterFields>(
  {
    theme: Constant.THEME_NORMAL,
    useFeedbackSystem: false,
    data: null,
    audioConfig: null,
    audioRoomTypes,
    audioMainTabs,
    systemMessageRoles: customerService,
    code: undefined,
  },
  'CheckRegisterState',
);

function filled<Item>(list: readonly Item[] | undefined): readonly Item[] | undefined {
  const rows = readRows(list);
  return rows?.length ? rows : undefined;
}

/**
 * The room types that can be listed, and a caption for every type that a room may have. Of two types
 * with one key the list keeps the first and the captions the last; a type that is also a main tab has
 * a place of its own and is not listed.
 */
function sortOut(types: readonly ShownAudioRoomType[], tabs: readonly AudioMainTab[]) {
  const captions: { [key: string]: AudioRoomType } = Object.create(null);
  for (const tab of tabs) {
    if (tab.k !== 'audio' && tab.k !== 'recommends') captions[tab.k] = tab;
  }
  const listed: ShownAudioRoomType[] = [];
  for (const type of types) {
    if (!type.showable) continue;
    if (!(type.k in captions)) listed.push(type);
    captions[type.k] = type;
  }
  for (const type of fallbackAudioTypes) captions[type.k] ??= type;
  return { listed, captions };
}

export const checkRegisterReducer = createReducer<CheckRegisterState>(CheckRegisterState(), {
  [legacyActionTypes.CHECK_OPEN_REGISTER]: (state, { data }) => {
    // It is asked for at each visit of some tabs, and every room card draws again when it changes.
    if (data && isSameValue(data, state.data)) return state;
    const given = readRows(data?.audio_room_tabs) ?? state.audioRoomTypes;
    const tabs = filled(data?.audio_main_tabs) ?? state.audioMainTabs;
    const { listed, captions } = sortOut(given, tabs);
    // Not from the action: selectors look the captions up there while the store changes.
    setAudioTypes(captions);
    return state.merge({
      theme: data?.display?.theme || Constant.THEME_NORMAL,
      useFeedbackSystem: state.useFeedbackSystem || (!!data?.feedback_type && data.feedback_type !== 'sobot'),
      data: data ?? null,
      audioRoomTypes: listed,
      audioMainTabs: tabs,
      systemMessageRoles: filled(data?.system_message_roles) ?? customerService,
    });
  },
  [legacyActionTypes.CHECK_OPEN_REGISTER_ERROR]: (state, { code }) => state.set('code', code),
  [legacyActionTypes.CONFIG_AUDIO]: (state, { audioConfig }) => state.set('audioConfig', audioConfig ?? null),
});
