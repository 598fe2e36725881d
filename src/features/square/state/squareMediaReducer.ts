import { Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { createReducer, type HandlerMap } from '@/core/store/createReducer';
import type { ActionOf } from '@/core/store/types';
import type { HandleData } from './momentActions';
import { toggleFavoriteSong, toggleLike } from './postChanges';
import { isMoment, type Moment, type PostAudio } from './records';

/** What `AudioInfo.status` can be. */
export const audioStatus = {
  paused: 0,
  playing: 1,
  /** chosen, and not ready yet */
  loading: 2,
  /** The next tap loads it anew. */
  reload: 3,
  /** The next tap plays it from the start. */
  ended: 4,
} as const;

interface AudioInfoFields {
  name: string | null;
  /** of the post; of a song recorded on this device, its local id */
  id: string | null;
  songId: string | null;
  /** where it was recorded */
  roomId: string | null;
  songImg: string | null;
  audioSize: number | null;
  /** in seconds */
  duration: number | null;
  /** in whole seconds */
  currentTime: number;
  /** the position as a fraction of `duration` */
  currentTimePercent: number;
  singer: string | null;
  status: number | null;
  isLocal: boolean | null;
}

/** The audio that the app's player has loaded. */
export const AudioInfo = Record<AudioInfoFields>(
  {
    name: null,
    id: null,
    songId: null,
    roomId: null,
    songImg: null,
    audioSize: null,
    duration: null,
    currentTime: 0,
    currentTimePercent: 0,
    singer: null,
    status: null,
    isLocal: null,
  },
  'AudioInfo',
);
export type AudioInfo = RecordOf<AudioInfoFields>;

export interface FloatBtnStatusFields {
  isShow: number;
  showType: number;
  position: number;
  /** 1 while the user drags it */
  moving: number;
  /** its control panel is open */
  openStatus: boolean;
}

/** The floating disc of the player. */
export const FloatBtnStatus = Record<FloatBtnStatusFields>(
  { isShow: 0, showType: 0, position: 0, moving: 0, openStatus: false },
  'FloatBtnStatus',
);
export type FloatBtnStatus = RecordOf<FloatBtnStatusFields>;

/** A user's voice introduction: it plays without the disc. */
export interface VoiceDescription {
  audios: Array<{ url: string; size: number; id: string }>;
  fromKey: 'recommend';
}

/** The parameters of a post's page. */
export interface DetailParams {
  postId?: string;
  item?: { _id?: string | null };
}

export interface SquareMediaFields {
  /** what the user last asked to hear */
  currentMoment: Moment | VoiceDescription | null;
  /** When that was, in ms: the player acts on every change. */
  clickTimestamp: number | null;
  audioInfo: AudioInfo | null;
  /** The post of `audioInfo`. It stays when another one is asked for that can't be played. */
  loadedMoment: Moment | null;
  floatBtnStatus: FloatBtnStatus;
  /** 1 once the hint at the favourites was seen */
  favoritesHintStatus: number;
  /** asks the player to let go of the audio */
  stopAudioPlay: boolean | null;
  stopAudioPlayTimestamp: number | null;
  /** the hint that the disc can be dragged was shown on this device */
  hasShowRemmendBtn: boolean;
  /** ... and is on screen now */
  needShowAudioRemmendBtn: boolean | null;
  visibleYoutubePlay: boolean;
  youtubeData: Moment['outsideInfo'];
  /** the parameters of the post detail screen that has focus */
  currentDetailParams: DetailParams | null;
}

const SquareMedia = Record<SquareMediaFields>(
  {
    currentMoment: null,
    clickTimestamp: null,
    audioInfo: null,
    loadedMoment: null,
    floatBtnStatus: FloatBtnStatus(),
    favoritesHintStatus: 0,
    stopAudioPlay: null,
    stopAudioPlayTimestamp: null,
    hasShowRemmendBtn: true,
    needShowAudioRemmendBtn: null,
    visibleYoutubePlay: false,
    youtubeData: null,
    currentDetailParams: null,
  },
  'SquareMedia',
);
export type SquareMediaState = RecordOf<SquareMediaFields>;

const hideDisc = (state: SquareMediaState) =>
  state.floatBtnStatus.isShow
    ? state.set('floatBtnStatus', state.floatBtnStatus.merge({ isShow: 0, openStatus: false }))
    : state;

const changeAudio = (state: SquareMediaState, change: (audio: AudioInfo) => AudioInfo) =>
  state.audioInfo ? state.set('audioInfo', change(state.audioInfo)) : state;

const changeCurrentMoment =
  (change: (post: Moment) => Moment) =>
  (state: SquareMediaState, { payload }: { payload: { data: HandleData } }) => {
    const id = payload?.data?.item?._id;
    const changed = <Held>(held: Held) => (id && isMoment(held) && held._id === id ? change(held) : held);
    return state.merge({
      currentMoment: changed(state.currentMoment),
      loadedMoment: changed(state.loadedMoment),
    });
  };

function loadedAudio(post: Moment | VoiceDescription): AudioInfo {
  const audio: Partial<PostAudio> = post.audios?.[0] ?? {};
  return AudioInfo({
    id: '_id' in post ? post._id : null,
    songId: audio.song_id,
    duration: audio.length,
    roomId: audio.room_id,
    songImg: audio.song_img,
    name: audio.song_name,
    status: audioStatus.loading,
  });
}

function moveTo(audio: AudioInfo, seconds: number): AudioInfo {
  const currentTime = Math.round(seconds);
  const percent = audio.duration ? currentTime / audio.duration : 0;
  return audio.merge({ currentTime, currentTimePercent: Number(percent.toFixed(5)) });
}

const player: HandlerMap<SquareMediaState> = {
  [actionType.UPDATE_PLAY_MUSIC_MOMENT_INFO]: (state, { payload }) =>
    state.merge({
      currentMoment: payload,
      loadedMoment: payload?._id && payload._id === state.loadedMoment?._id ? payload : state.loadedMoment,
      clickTimestamp: Date.now(),
      floatBtnStatus: state.floatBtnStatus.set('isShow', 1),
    }),
  [newActionTypes.UPDATE_PLAY_MUSIC_PROFILE_INFO]: (state, { payload }) =>
    hideDisc(state.merge({ currentMoment: payload, clickTimestamp: Date.now() })),
  [actionType.UPDATE_PLAY_MUSIC_INFO]: (state, { payload }) =>
    payload?.param
      ? state.merge({
          audioInfo: loadedAudio(payload.param),
          loadedMoment: isMoment(payload.param) ? payload.param : null,
        })
      : state,
  [actionType.CLEAR_PLAY_MUSIC_INFO]: (state) =>
    hideDisc(state.merge({ audioInfo: null, loadedMoment: null })),
  [actionType.UPDATE_PLAY_MUSIC_STATUS]: (state, { payload }) =>
    changeAudio(state, (audio) => audio.set('status', payload?.param?.status)),
  [actionType.UPDATE_PLAY_MUSIC_DURATION]: (state, { payload }) =>
    payload?.param ? changeAudio(state, (audio) => audio.set('duration', Math.round(payload.param))) : state,
  [actionType.UPDATE_PLAY_MUSIC_CURRENT_TIME]: (state, { payload }) =>
    payload?.param == null ? state : changeAudio(state, (audio) => moveTo(audio, payload.param)),

  /** Also a paused audio is let go: its post and its position are the user's. */
  [actionType.USER_LOGOUT]: (state) => {
    const left = hideDisc(state).merge({
      currentMoment: null,
      loadedMoment: null,
      visibleYoutubePlay: false,
      youtubeData: null,
    });
    if (!state.audioInfo) return left;
    return left.merge({ audioInfo: AudioInfo(), stopAudioPlay: true, stopAudioPlayTimestamp: Date.now() });
  },
  [actionType.UPDATE_STOP_PLAY_MUSIC_ACTION_STATUS]: (state) =>
    state.stopAudioPlay ? state.set('stopAudioPlay', false) : state,
};

/** Closing the panel for the first time ends the hint at the favourites. */
function changeDisc(
  state: SquareMediaState,
  { payload }: ActionOf<typeof actionType.UPDATE_PLAY_MUSIC_BUTTON_STATUS>,
): SquareMediaState {
  const next = state.set('floatBtnStatus', state.floatBtnStatus.merge(payload ?? {}));
  return payload?.openStatus === false && state.favoritesHintStatus === 0
    ? next.set('favoritesHintStatus', 1)
    : next;
}

const disc: HandlerMap<SquareMediaState> = {
  [actionType.UPDATE_PLAY_MUSIC_BUTTON_STATUS]: changeDisc,
  [actionType.UPDATE_AUDIO_FAVORITES_HINT_STATUS]: (state, { payload }) =>
    state.set('favoritesHintStatus', payload?.status),
  [actionType.UPDATE_MUSIC_BUTTON_REMMEND_MSG_HAS_SHOW_STATUS]: (state, { payload }) =>
    state.set('hasShowRemmendBtn', payload?.status),
  [actionType.UPDATE_MUSIC_BUTTON_REMMEND_MSG_SHOW_STATUS]: (state, { payload }) =>
    state.set('needShowAudioRemmendBtn', payload?.status),
};

/** What the feed plays: the one audio of the app, its disc and hints, and the video in front of all screens. */
export const squareMediaReducer = createReducer<SquareMediaState>(SquareMedia(), {
  ...player,
  ...disc,
  [actionType.UPDATE_SQUARE_PRAISE_STATUS]: changeCurrentMoment(toggleLike),
  [actionType.UPDATE_SQUARE_FAVORITES_SONG_STATUS]: changeCurrentMoment(toggleFavoriteSong),
  [actionType.UPDATE_YOUTUBE_STATUS]: (state, { payload }) =>
    payload
      ? state.merge({ visibleYoutubePlay: payload.visible, youtubeData: payload.youtube ?? null })
      : state,
  [actionType.UPDATE_FOCUS_MOMENT_DETAIL_PARAMS]: (state, { payload }) =>
    payload ? state.set('currentDetailParams', payload) : state,
  /** A page may lose the focus after the one over it has gained it. */
  [actionType.CLEAR_FOCUS_MOMENT_DETAIL_PARAMS]: (state, { payload }) =>
    payload === state.currentDetailParams ? state.set('currentDetailParams', null) : state,
});
