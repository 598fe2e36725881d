import { memo, useMemo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { useEvent } from '@/ui/hooks/useEvent';
import { colors, textStyles } from '@/ui/theme/theme';
import { audioLayout } from '../shared/roomList/audioLayout';
import { RoomList, type RoomListProps } from '../shared/roomList/RoomList';
import type { Showing } from '../shared/roomList/useRoomList';
import {
  collectedRooms,
  fmRooms,
  ktvKindRooms,
  ktvRooms,
  roomsOfKind,
  themeRooms,
} from '../state/roomSources';
import { fmLayout, ktvLayout } from './cards/layouts';
import { useCollectedRoomEditing } from './collect/useCollectedRoomEditing';
import { enterVoiceRoom, type Room } from './enterVoiceRoom';

type ListKind = Omit<RoomListProps, keyof Showing | 'onPress'> & {
  /** The list's name for the host, when one of its rooms is entered. */
  from?: string;
};

export const listKinds = {
  ktv: { source: ktvRooms, layout: ktvLayout, reloadsOnReturn: 'old', reloadSign: 'none' },
  /** KTV among the kinds of the audio page. */
  ktvKind: { source: ktvKindRooms, layout: ktvLayout, reloadsOnReturn: 'always', resubscribes: true },
  fm: { source: fmRooms, layout: fmLayout, reloadsOnReturn: 'old' },
  scene: { source: themeRooms, layout: audioLayout, reloadsOnReturn: 'old' },
} satisfies Record<string, ListKind>;

export const RoomPage = memo(function RoomPage({ from, ...list }: ListKind & Showing) {
  const dispatch = useAppDispatch();
  const enter = useEvent((room: Room) => dispatch(enterVoiceRoom(room, from)));
  return <RoomList {...list} onPress={enter} />;
});

/** The voice rooms of one kind. */
export const RoomFlatListView = memo(function RoomFlatListView({
  childType,
  ...showing
}: Showing & { childType: string }) {
  const source = useMemo(() => roomsOfKind(childType), [childType]);
  return (
    <RoomPage
      {...showing}
      source={source}
      layout={audioLayout}
      reloadsOnReturn="emptyOrOld"
      from="语音房列表"
    />
  );
});

export const CollectedRoomsPage = memo(function CollectedRoomsPage(showing: Showing) {
  const { edit, dialogs } = useCollectedRoomEditing();
  return (
    <>
      <RoomPage
        {...showing}
        source={collectedRooms}
        layout={audioLayout}
        reloadsOnReturn="old"
        reloadSign="pull"
        from="收藏房间"
        empty={nothingCollected}
        onPressEdit={edit}
      />
      {dialogs}
    </>
  );
});

function NothingCollected() {
  return (
    <View style={styles.empty}>
      <Image source={require('@assets/img/voiceTab/no_collected.png')} style={styles.picture} />
      <Text style={styles.text}>{tranlationText('暂无收藏的房间，快到房间里去收藏吧')}</Text>
      <Image source={require('@assets/img/voiceTab/how_to_collect.png')} style={styles.hint} />
    </View>
  );
}

const nothingCollected = <NothingCollected />;

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleSizeW(30) },
  picture: { width: scaleSizeW(400), height: scaleSizeW(300) },
  text: { ...textStyles.body, color: colors.secondary },
  hint: { width: scaleSizeW(480), height: scaleSizeW(120) },
});
