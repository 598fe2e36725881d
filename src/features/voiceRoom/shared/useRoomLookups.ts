import { useMemo } from 'react';
import { useAppSelector } from '@/core/store/connect';
import type { RoomTabConfig, ThemeSource } from './roomLooks';

export interface RoomLookups {
  /** Of two entries with one key the last counts; the same empty entry where there is none. */
  getRoomTabConfig(childType?: string): RoomTabConfig;
  getThemeSource(room: { anonymous?: { child_type?: string } | null }): ThemeSource;
  discoDancingBoxList: readonly string[];
}

const noEntry: RoomTabConfig = {};

/** What a list hands to its room cards. The same object until the configuration changes. */
export function useRoomLookups(): RoomLookups {
  const mainTabs = useAppSelector((state) => state.checkRegisterReducer.audioMainTabs);
  const roomTypes = useAppSelector((state) => state.checkRegisterReducer.audioRoomTypes);
  const themes = useAppSelector((state) => state.voiceRoomReducer.get('themeChildTypes'));
  const discoList = useAppSelector((state) => state.voiceRoomReducer.get('discoDancingBoxList'));
  const discoDancingBoxList = useMemo(() => discoList.toArray(), [discoList]);
  return useMemo(() => {
    const entries = new Map([...mainTabs, ...roomTypes].map((entry) => [entry.k, entry]));
    return {
      getRoomTabConfig: (childType = '') => entries.get(childType) ?? noEntry,
      getThemeSource: ({ anonymous }) => themes.get(anonymous?.child_type ?? '') ?? null,
      discoDancingBoxList,
    };
  }, [mainTabs, roomTypes, themes, discoDancingBoxList]);
}

/** The names of room types lie outside the store: this draws a memoised card again when they arrive after it. */
export function useRoomTypeNames(): void {
  useAppSelector((state) => state.zuvovereReducer.allZuvovere);
  useAppSelector((state) => state.checkRegisterReducer.data);
}
